/*
 * Turns language and country changes into analytics events of one common shape, with the specifics
 * in two detail fields.
 */
import type { CountryCode, LanguageType } from '@/api/schema/enums';
import { ENGLISH_COUNTRY_NAMES } from '@/app/addresses/countryNames';
import { Analytics } from '@/identity/analytics/analytics';

export const trackChangeLanguageEvent = ({ language }: { language: LanguageType }) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: language change',
    interaction_details1: language,
    interaction_details2: 'preferences',
  });

type Countries = { fromCountry: CountryCode; toCountry: CountryCode };

/**
 * The order of the details carries the meaning: first the country that was left, then the one that
 * was chosen.
 */
export const trackChangeCountryEvent = ({ fromCountry, toCountry }: Countries) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: shopping country change',
    interaction_details1: getEnglishName(fromCountry),
    interaction_details2: getEnglishName(toCountry),
  });

/**
 * Names come from the English list whatever language the app shows, so reports don't split by
 * language. A country without an entry gets the fallback string instead of undefined.
 */
const getEnglishName = (country: CountryCode) =>
  ENGLISH_COUNTRY_NAMES.find(({ value }) => value === country)?.label ?? '';
