import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  title: string;
  /** Where it leads: only screen readers tell it. */
  value: string;
  iconSource: IconSource;
  /** Leads to another app. Otherwise it calls. */
  externalLink?: boolean;
  testID?: string;
  onPress: () => void;
};

/** One way to reach somebody. */
export function ContactListItem({
  title,
  value,
  iconSource,
  externalLink = false,
  testID,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const { theme, isDark } = useThemedStyles();
  const color = getReadablePrimary(theme.colors, isDark);
  return (
    <ListItem
      bottomDivider
      accessibilityRole="link"
      accessibilityLabel={title}
      accessibilityHint={
        externalLink
          ? t('accessibility:Global.NavigateTo', { destination: value })
          : t('accessibility:Global.CallNumber', { phoneNumber: value.replace('tel:', '') })
      }
      testID={testID && makeTestID(testID)}
      onPress={onPress}
    >
      <ListItem.Icon source={iconSource} color={color} style={{ alignSelf: 'flex-start' }} />
      <ListItem.Content>
        <ListItem.Title style={{ color }}>{title}</ListItem.Title>
      </ListItem.Content>
      {externalLink && <ListItem.Chevron source="FunctionalExternalLink" color={color} />}
    </ListItem>
  );
}
