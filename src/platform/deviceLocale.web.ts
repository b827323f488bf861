/** The browser's languages in the customer's order of preference, without those that it writes in a way of its own. */
const getLocales = () =>
  navigator.languages.flatMap((tag) => {
    try {
      return new Intl.Locale(tag);
    } catch {
      return [];
    }
  });

export const getDeviceLanguages = () => getLocales().map(({ language }) => language);

export const getDeviceRegion = () => getLocales()[0]?.region;

export const uses24HourClock = () =>
  !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12;
