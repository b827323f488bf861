import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { getDeviceLanguages } from '@/platform/deviceLocale';
import { getManufacturer } from '@/platform/deviceInfo';
import { followAppState } from '../device/appLifecycle';
import { isLanguageSupported } from './supportedLanguages';

/** The first language of the device that the app speaks. */
export const getAppSettingsPreferredLanguage = () => getDeviceLanguages().find(isLanguageSupported);

/** Whoever changes the settings of the device leaves the app for it, so each return is a reason to look. */
export const useAppSettingsPreferredLanguage = () =>
  useSyncExternalStore(
    followAppState,
    getAppSettingsPreferredLanguage,
    getAppSettingsPreferredLanguage,
  );

/** These makers left the system's language page for apps out of their settings. */
const BRANDS_WITHOUT_APP_LANGUAGES = ['OnePlus', 'Oppo', 'xiaomi'];
const FIRST_ANDROID_WITH_APP_LANGUAGES = 33;

/**
 * Whether the language is chosen in the settings of the device, and followed from there.
 * The system offers the choice only to those who use more than one language.
 */
export const platformSupportsLanguageSettings = () =>
  Platform.OS === 'android' &&
  Number(Platform.Version) >= FIRST_ANDROID_WITH_APP_LANGUAGES &&
  getDeviceLanguages().length > 1 &&
  !BRANDS_WITHOUT_APP_LANGUAGES.includes(getManufacturer());
