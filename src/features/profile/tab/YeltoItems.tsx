/*
 * Draws three fixed rows of the profile tab, for settings, privacy and customer service, each
 * leading to its own route.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { MenuItem } from '@/ui/lists/MenuItem';

/** The app itself, and whom to ask about it. */
export function YeltoItems() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // No flag or registration is looked at here, and ProfileScreen draws these rows without a
  // condition, so people who only try the app reach them too.
  return (
    <>
      <MenuItem
        title={t('Profile.MenuCardTitle.Settings')}
        accessibilityHint={t('accessibility:Profile.MenuCardTitle.AccessibilityHint.Settings')}
        testID="settingsListItem"
        onPress={() => navigation.navigate('PROFILE_SETTINGS')}
      />
      <MenuItem
        title={t('Profile.MenuCardTitle.Privacy')}
        accessibilityHint={t('accessibility:Profile.MenuCardTitle.AccessibilityHint.Privacy')}
        testID="privacyListItem"
        onPress={() => navigation.navigate('PROFILE_PRIVACY')}
      />
      <MenuItem
        title={t('Profile.MenuCardTitle.CustomerServices')}
        accessibilityHint={t(
          'accessibility:Profile.MenuCardTitle.AccessibilityHint.CustomerServices',
        )}
        testID="customerServiceListItem"
        onPress={() => navigation.navigate('PROFILE_CUSTOMERSERVICES')}
      />
    </>
  );
}
