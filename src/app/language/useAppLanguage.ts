import { useSyncExternalStore } from 'react';
import { getShownLanguage, onLanguageChange } from '@/i18n/engine';
import {
  platformSupportsLanguageSettings,
  useAppSettingsPreferredLanguage,
} from './deviceLanguage';
import { getLocale } from './languageInfo';
import { useAppLanguageStatus } from './storedAppLanguage';
import { DEFAULT_APP_LANGUAGE } from './supportedLanguages';
import { updateAppLanguage } from './updateAppLanguage';

export const useAppLanguage = () => {
  const appLanguage =
    useSyncExternalStore(onLanguageChange, getShownLanguage, getShownLanguage) ??
    DEFAULT_APP_LANGUAGE;
  const appLanguageStatus = useAppLanguageStatus();

  const hasDeviceLanguage = useAppSettingsPreferredLanguage() !== undefined;
  const isFollowingDevice = platformSupportsLanguageSettings();
  return {
    appLanguage,
    locale: getLocale(appLanguage),
    appLanguageStatus,
    /** The user has still to choose a language. */
    isAppLanguageMissing: isFollowingDevice
      ? !hasDeviceLanguage
      : appLanguageStatus === 'initialized',
    isAppLanguageUserDefined: isFollowingDevice
      ? hasDeviceLanguage
      : appLanguageStatus === 'userDefined',
    updateAppLanguage,
  };
};
