import { Linking, Platform } from 'react-native';

/** The app's own page in the settings of the device. */
export const openAppSettings = (): Promise<void> => Linking.openSettings().catch(() => {});

export const canOpenAppSettings = true;

/** Where the customer sets a lock for the device. On iPhones no app may lead further than to its own page. */
export const openLockSettings = (): Promise<void> =>
  Platform.OS === 'android'
    ? Linking.sendIntent(
        // Its successor has come with Android 11.
        Platform.Version < 30
          ? 'android.settings.FINGERPRINT_ENROLL'
          : 'android.settings.BIOMETRIC_ENROLL',
      ).catch(openAppSettings)
    : openAppSettings();
