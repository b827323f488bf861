import { LanguageType } from '@/api/schema/enums';
import { getDeviceRegion } from '@/platform/deviceLocale';
import { env } from '../buildSettings';

export const PRODUCTION_SUPPORTED_APP_LANGUAGES: readonly LanguageType[] = [
  LanguageType.Nl,
  LanguageType.Fr,
];

/** In the order in which the language choosers list them; English is for those who work on the app. */
export const SUPPORTED_APP_LANGUAGES: readonly LanguageType[] = env.canDebug
  ? Object.values(LanguageType)
  : PRODUCTION_SUPPORTED_APP_LANGUAGES;

export const DEFAULT_APP_LANGUAGE: LanguageType =
  getDeviceRegion() === 'FR' ? LanguageType.Fr : LanguageType.Nl;

/** Any language that there are texts for, whether or not this build offers it. */
export const isLanguage = (code: string | null | undefined): code is LanguageType =>
  Object.values(LanguageType).some((language) => language === code);

export const isLanguageSupported = (code: string): code is LanguageType =>
  SUPPORTED_APP_LANGUAGES.some((language) => language === code);

export const isProductionLanguage = (code: string): code is LanguageType =>
  PRODUCTION_SUPPORTED_APP_LANGUAGES.some((language) => language === code);
