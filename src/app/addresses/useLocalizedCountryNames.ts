import { useSyncExternalStore } from 'react';
import { getShownLanguage, onLanguageChange } from '@/i18n/engine';
import {
  DUTCH_COUNTRY_NAMES,
  ENGLISH_COUNTRY_NAMES,
  FRENCH_COUNTRY_NAMES,
  type CountryName,
} from './countryNames';

/** The countries in the language of the app; Dutch for a language without a list of its own. */
export function useLocalizedCountryNames(): CountryName[] {
  const language = useSyncExternalStore(onLanguageChange, getShownLanguage, getShownLanguage);
  if (language === 'en') return ENGLISH_COUNTRY_NAMES;
  return language === 'fr' ? FRENCH_COUNTRY_NAMES : DUTCH_COUNTRY_NAMES;
}
