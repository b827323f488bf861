import { getCalendars, getLocales, useLocales } from 'expo-localization';

/** Language codes in the user's order of preference; an app's own language setting comes first. */
export const getDeviceLanguages = () =>
  getLocales().flatMap(({ languageCode }) => languageCode ?? []);

/** The country of the device settings, as in "BE". */
export const getDeviceRegion = () => getLocales()[0]?.regionCode ?? undefined;

export const uses24HourClock = () => getCalendars()[0]?.uses24hourClock ?? true;

/** Draws the component again when the languages or the country of the device change. */
export const useDeviceLocaleChanges = () => void useLocales();
