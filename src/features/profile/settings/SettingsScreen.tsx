/*
 * Draws the settings menu in two sections, the app's own settings and information about the app.
 * Two values shape it at render time: whether a country can be chosen, and whether the platform
 * has its own language settings for the app. Presses either navigate to a further screen or leave
 * for the app store or the system's settings.
 */
import { useNavigation } from '@react-navigation/native';
import { openAppStore } from '@/app/configuration/maintenance/openAppStore';
import { platformSupportsLanguageSettings } from '@/app/language/deviceLanguage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { openAppSettings } from '@/platform/appSettings';
import { MenuItem } from '@/ui/lists/MenuItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { useIsCountrySelectionEnabled } from '../useIsCountrySelectionEnabled';

/** How the app behaves on this device, and what there is to know about it. */
export function SettingsScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // True only while the flags for France and for country selection are both on; otherwise the
  // country row is left out and nothing takes its place.
  const hasCountries = useIsCountrySelectionEnabled();
  // There the system keeps a language for each app.
  const isDeviceLanguage = platformSupportsLanguageSettings();
  // The language row reads isDeviceLanguage twice, for its link look and for its press. Keep the
  // two together: true means it leads out to the system settings, false that it opens
  // LanguageScreen's route inside the app.
  return (
    <MenuPage testID={makeTestID('settingsScrollView')}>
      <SectionHeader title={t('Profile.Settings.SectionBreak.AppSettings')} />
      {hasCountries && (
        <MenuItem
          title={t('Profile.Settings.MenuCardTitle.Country')}
          accessibilityHint={t(
            'accessibility:Profile.Settings.MenuCardTitle.AccessibilityHint.Country',
          )}
          testID="countryListItem"
          onPress={() => navigation.navigate('PROFILE_SETTINGS_COUNTRY')}
        />
      )}
      <MenuItem
        isLink={isDeviceLanguage}
        title={t('Profile.Settings.MenuCardTitle.Language')}
        accessibilityHint={t(
          'accessibility:Profile.Settings.MenuCardTitle.AccessibilityHint.Language',
        )}
        testID="languageListItem"
        onPress={() =>
          isDeviceLanguage
            ? void openAppSettings()
            : navigation.navigate('PROFILE_SETTINGS_LANGUAGE')
        }
      />
      <SectionHeader title={t('Profile.Settings.SectionBreak.About')} />
      <MenuItem
        isLink
        title={t('Profile.Settings.MenuCardTitle.RateAppStore')}
        testID="rateAppStoreListItem"
        onPress={() => void openAppStore()}
      />
      <MenuItem
        title={t('Profile.Settings.MenuCardTitle.Licenses')}
        testID="licensesListItem"
        onPress={() => navigation.navigate('PROFILE_SETTINGS_OPEN_SOURCE_LICENSES')}
      />
    </MenuPage>
  );
}
