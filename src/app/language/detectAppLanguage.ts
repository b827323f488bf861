import type { LanguageType } from '@/api/schema/enums';
import { AppStorage } from '../storage/appStorage';
import { useStore } from '../store/useStore';
import {
  getAppSettingsPreferredLanguage,
  platformSupportsLanguageSettings,
} from './deviceLanguage';
import { DEFAULT_APP_LANGUAGE, isLanguage } from './supportedLanguages';

/**
 * The language to start in: the device's setting for this app, else what the user chose here, else
 * the best match of the device. Without any of them the default shows, and the user is asked.
 */
export const detectAppLanguage = (): LanguageType => {
  const { appLanguage, appLanguageStatus, setPreferredLanguage, setInitializedLanguage } =
    useStore.getState();
  const deviceLanguage = getAppSettingsPreferredLanguage();

  if (platformSupportsLanguageSettings()) {
    if (deviceLanguage) setPreferredLanguage(deviceLanguage);
    return deviceLanguage ?? DEFAULT_APP_LANGUAGE;
  }

  const earlierChoice = takeChoiceOfEarlierVersions();
  if (!earlierChoice && appLanguageStatus === 'userDefined' && isLanguage(appLanguage)) {
    return appLanguage;
  }
  const found = earlierChoice ?? deviceLanguage;
  if (found) setPreferredLanguage(found);
  else setInitializedLanguage(DEFAULT_APP_LANGUAGE);
  return found ?? DEFAULT_APP_LANGUAGE;
};

const EARLIER_CHOICE_KEY = 'preferredAppLanguage';

const takeChoiceOfEarlierVersions = () => {
  const language = AppStorage.getString(EARLIER_CHOICE_KEY);
  void AppStorage.removeItem(EARLIER_CHOICE_KEY);
  return isLanguage(language) ? language : undefined;
};
