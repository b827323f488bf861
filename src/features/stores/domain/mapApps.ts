/** Navigation apps, by the name under which customers know them. */
export const NavigationOptions = {
  AppleMaps: 'Apple Maps',
  Cancel: 'Cancel',
  GoogleMaps: 'Google Maps',
  Waze: 'Waze',
} as const;
export type NavigationOption = (typeof NavigationOptions)[keyof typeof NavigationOptions];

type MapApp = { name: NavigationOption; pkgName: string; urlScheme: string };

export const APP_LIST: readonly MapApp[] = [
  {
    name: NavigationOptions.GoogleMaps,
    pkgName: 'com.google.android.apps.maps',
    urlScheme: 'comgooglemaps',
  },
  { name: NavigationOptions.AppleMaps, pkgName: '', urlScheme: 'map' },
  { name: NavigationOptions.Waze, pkgName: 'com.waze', urlScheme: 'waze' },
];

/** How each app is told where to go, after its scheme. */
const DESTINATIONS: Partial<Record<NavigationOption, (place: string) => string>> = {
  [NavigationOptions.AppleMaps]: (place) => `?daddr=${place}`,
  [NavigationOptions.GoogleMaps]: (place) => `?daddr=${place}`,
  [NavigationOptions.Waze]: (place) => `?ll=${place}&navigate=yes`,
};

/** The way to a place, for each of these apps. */
export const getAppLinks = (
  options: readonly NavigationOption[],
  latitude: number,
  longitude: number,
): string[] =>
  options.flatMap((option) => {
    const app = APP_LIST.find(({ name }) => name === option);
    const destination = DESTINATIONS[option]?.(`${latitude},${longitude}`);
    return app && destination ? `${app.urlScheme}://${destination}` : [];
  });

/** Apple Maps first. A single one is joined by Google Maps, which can be had everywhere. */
export function orderNavigationOptions(
  isInstalled: (option: NavigationOption) => boolean,
): NavigationOption[] {
  const { AppleMaps, Cancel, GoogleMaps, Waze } = NavigationOptions;
  const installed = [AppleMaps, GoogleMaps, Waze].filter(isInstalled);
  if (installed.length === 1 && installed[0] !== GoogleMaps) installed.unshift(GoogleMaps);
  return [...installed, Cancel];
}
