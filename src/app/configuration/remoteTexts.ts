import type { CountryCode, LanguageType } from '@/api/schema/enums';
import { DEFAULT_APP_LANGUAGE, isProductionLanguage } from '@/app/language/supportedLanguages';
import { useStore } from '@/app/store/useStore';
import { REMOTE_CONFIG_KEYS_COUNTRY_SUFFIX } from './featureFlags';
import { RemoteConfig } from './RemoteConfig';
import { type RemoteStringKey, STRING_KEYS_OPTIONS } from './stringKeys';
import { useRemoteConfig } from './useRemoteConfig';

export function getRemoteConfigStringKeyForCountryAndLanguage(
  key: RemoteStringKey,
  country: CountryCode,
  language: LanguageType,
): string {
  const { localized, countrySpecific } = STRING_KEYS_OPTIONS[key];
  return [
    key,
    countrySpecific && REMOTE_CONFIG_KEYS_COUNTRY_SUFFIX[country],
    localized && `_${language}`,
  ]
    .filter(Boolean)
    .join('');
}

type Options = { appLanguage: LanguageType; appCountry?: CountryCode };

/** A link or text that the business has set for the country and the language. */
export const getRemoteConfigStringValue = (
  key: RemoteStringKey,
  { appLanguage, appCountry = useStore.getState().appCountry }: Options,
): string =>
  RemoteConfig.getValue(
    getRemoteConfigStringKeyForCountryAndLanguage(key, appCountry, appLanguage),
  ).asString();

/** There are no English links: who reads English gets those of the default language. */
export function useRemoteConfigStringValue(key: RemoteStringKey): string {
  const { appCountry, appLanguage } = useStore((state) => ({
    appCountry: state.appCountry,
    appLanguage: isProductionLanguage(state.appLanguage) ? state.appLanguage : DEFAULT_APP_LANGUAGE,
  }));
  return useRemoteConfig(() => getRemoteConfigStringValue(key, { appLanguage, appCountry }));
}
