import { Platform } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem, type ListItemProps } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { CookiePolicy } from './cookieMap';

export type CookieChoice = CookiePolicy & { accepted: boolean };

type Props = {
  item: CookieChoice;
  onToggleItem: (item: CookieChoice) => void;
  onMoreInfoPressed: (item: CookieChoice) => void;
};

/** Phones read the row as one switch. A browser allows no link inside a switch, so there only the switch is one. */
const IS_READ_WHOLE = Platform.OS !== 'web';
const UNREAD: ListItemProps = { accessible: false, accessibilityRole: 'none', tabIndex: -1 };
const HIDDEN = { accessible: false, importantForAccessibility: 'no-hide-descendants' } as const;

/** One purpose of cookies. The whole row is its switch, unless the app can't do without. */
export function CookieListItem({ item, onToggleItem, onMoreInfoPressed }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { id, optional, accepted, policyName, policyDescription } = item;
  const moreInfo = t('Onboarding.CookieSettings.CookieItem.SwitchSublabel');
  const toggle = () => onToggleItem({ ...item, accepted: !accepted });
  const showMore = () => onMoreInfoPressed(item);
  const words = {
    accessibilityLabel: policyName ?? '',
    accessibilityHint: policyDescription ?? '',
  };
  const state = { checked: accepted, disabled: !optional };
  const wholeRow: ListItemProps = {
    ...words,
    accessible: true,
    accessibilityRole: 'switch',
    accessibilityState: state,
    // The link inside needs a second way.
    accessibilityActions: [{ name: 'moreInfo', label: moreInfo }],
    onAccessibilityAction: showMore,
  };
  return (
    <ListItem
      bottomDivider
      testID={`cookie_${id}`}
      onPress={optional ? toggle : undefined}
      {...(IS_READ_WHOLE ? wholeRow : UNREAD)}
    >
      <ListItem.Content>
        <ListItem.Title>{policyName}</ListItem.Title>
        <ListItem.Subtitle
          onPress={showMore}
          accessibilityLabel={`${moreInfo}: ${policyName}`}
          style={styles.link}
        >
          {moreInfo}
        </ListItem.Subtitle>
      </ListItem.Content>
      {optional ? (
        <ListItem.Switch
          value={accepted}
          onValueChange={toggle}
          {...(IS_READ_WHOLE ? HIDDEN : { ...words, accessibilityState: state })}
        />
      ) : (
        <Text.Subtext style={styles.alwaysActive}>
          {t('Onboarding.CookieSettings.CookieItem.SwitchLabel.AlwaysActive')}
        </Text.Subtext>
      )}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  link: {
    alignSelf: 'flex-start',
    color: colors.colorNeutral600,
    textDecorationLine: 'underline',
  },
  alwaysActive: { alignSelf: 'center', color: colors.colorNeutral600 },
}));
