/*
 * Tells that the account is secured and offers to change the phone number. The item calls the same
 * `setUpSecondFactor` that sets up a second factor for the first time, and the result of that page
 * isn't handled here.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MenuItem } from '@/ui/lists/MenuItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { Text } from '@/ui/text/Text';
import { useAccountPages } from './useAccountPages';

/** For who has a second factor. */
export function MFASettingsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { setUpSecondFactor } = useAccountPages();
  return (
    <MenuPage>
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
    </MenuPage>
  );
}

/**
 * The bottom border is as high as the strip in `PreferenceItems` and has its colour, so it
 * separates the notice from the menu in the same way.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  notice: {
    padding: spacing.m,
    borderBottomWidth: spacing.s,
    borderBottomColor: colors.colorNeutral100,
  },
}));
