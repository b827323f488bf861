import { getCalendars, getLocales } from 'expo-localization';

/** Language codes in the user's order of preference; an app's own language setting comes first. */
export const getDeviceLanguages = () =>
  getLocales().flatMap(({ languageCode }) => languageCode ?? []);

/** The country of the device settings, as in "BE". */
export const getDeviceRegion = () => getLocales()[0]?.regionCode ?? undefined;

export const uses24HourClock = () => getCalendars()[0]?.uses24hourClock ?? true;
