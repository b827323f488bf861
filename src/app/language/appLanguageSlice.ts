import type { LanguageType } from '@/api/schema/enums';
import { Tracing } from '@/identity/tracing/tracing';
import type { SliceCreator } from '../store/slice';
import { DEFAULT_APP_LANGUAGE } from './supportedLanguages';

export type AppLanguageSlice = {
  appLanguage: LanguageType;
  /** "initialized" when the app had to fall back to its default: the user is still to be asked. */
  appLanguageStatus: 'loading' | 'initialized' | 'userDefined';
  /** A language that the user chose, or that the device is set to. */
  setPreferredLanguage: (language: LanguageType) => void;
  setInitializedLanguage: (language: LanguageType) => void;
};

export const appLanguageSlice: SliceCreator<AppLanguageSlice> = (set) => {
  const setLanguage =
    (appLanguageStatus: AppLanguageSlice['appLanguageStatus']) => (appLanguage: LanguageType) => {
      set({ appLanguage, appLanguageStatus });
      Tracing.context = { appLanguage };
    };
  return {
    appLanguage: DEFAULT_APP_LANGUAGE,
    appLanguageStatus: 'loading',
    setPreferredLanguage: setLanguage('userDefined'),
    setInitializedLanguage: setLanguage('initialized'),
  };
};
