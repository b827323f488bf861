/*
 * Keeps the app's country together with how it was set; both setters share one helper, so that
 * tracing and the store get the same country.
 */
import { CountryCode } from '@/api/schema/enums';
import type { SliceCreator } from '@/app/store/slice';
import { Tracing } from '@/identity/tracing/tracing';

/** Set by the app at its first start, or chosen by the customer. */
export type AppCountryStatus = 'loading' | 'initialized' | 'userDefined';

export type AppCountrySlice = {
  appCountry: CountryCode;
  /**
   * 'loading' lets `initializeRegionalisation` choose a country; either setter ends that.
   */
  appCountryStatus: AppCountryStatus;
  setPreferredAppCountry(country: CountryCode): void;
  setInitializedAppCountry(country: CountryCode): void;
};

export const appCountrySlice: SliceCreator<AppCountrySlice> = (set) => {
  // Tracing is told first, so whoever reacts to the change in the store comes after it.
  const setCountry = (appCountry: CountryCode, appCountryStatus: AppCountryStatus) => {
    Tracing.context = { appCountry };
    set({ appCountry, appCountryStatus });
  };
  return {
    appCountry: CountryCode.Be,
    appCountryStatus: 'loading',
    setPreferredAppCountry: (country) => setCountry(country, 'userDefined'),
    setInitializedAppCountry: (country) => setCountry(country, 'initialized'),
  };
};
