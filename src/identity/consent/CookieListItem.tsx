import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { CookiePolicy } from './cookieMap';

export type CookieChoice = CookiePolicy & { accepted: boolean };

type Props = {
  item: CookieChoice;
  onToggleItem: (item: CookieChoice) => void;
  onMoreInfoPressed: (item: CookieChoice) => void;
};

/** One purpose of cookies. The whole row is its switch, unless the app can't do without. */
export function CookieListItem({ item, onToggleItem, onMoreInfoPressed }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { id, optional, accepted, policyName, policyDescription } = item;
  const moreInfo = t('Onboarding.CookieSettings.CookieItem.SwitchSublabel');
  const toggle = () => onToggleItem({ ...item, accepted: !accepted });
  const showMore = () => onMoreInfoPressed(item);
  return (
    <ListItem
      bottomDivider
      testID={`cookie_${id}`}
      onPress={optional ? toggle : undefined}
      accessible
      accessibilityRole="switch"
      accessibilityLabel={policyName ?? ''}
      accessibilityHint={policyDescription ?? ''}
      accessibilityState={{ checked: accepted, disabled: !optional }}
      // A screen reader takes the row as one, so the link inside needs a second way.
      accessibilityActions={[{ name: 'moreInfo', label: moreInfo }]}
      onAccessibilityAction={showMore}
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
          accessible={false}
          importantForAccessibility="no-hide-descendants"
          tabIndex={-1}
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
