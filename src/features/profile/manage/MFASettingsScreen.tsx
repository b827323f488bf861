import { ScrollView } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MenuItem } from '@/ui/lists/MenuItem';
import { Text } from '@/ui/text/Text';
import { useAccountPages } from './useAccountPages';

/** For who has a second factor. */
export function MFASettingsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { setUpSecondFactor } = useAccountPages();
  return (
    <ScrollView style={styles.page}>
      <Text.Body style={styles.notice}>
        {t('Profile.ManageProfile.Account.MenuCardTitle.AccountSecuredMessage')}
      </Text.Body>
      <MenuItem
        isLink
        title={t('Profile.ManageProfile.Account.MenuCardTitle.ChangeTelephone')}
        accessibilityHint={t(
          'accessibility:Profile.ManageProfile.Account.MenuCardTitle.AccessibilityHint.ChangeTelephone',
        )}
        testID="changeTelephoneListItem"
        onPress={setUpSecondFactor}
      />
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  notice: {
    padding: spacing.m,
    borderBottomWidth: spacing.s,
    borderBottomColor: colors.colorNeutral100,
  },
}));
