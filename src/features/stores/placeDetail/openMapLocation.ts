import { openUrl, type TrackedStore } from '@/app/links/openUrl';
import { createLogger } from '@/app/logging/logger';
import { canOpenSystemLink, openSystemLink } from '@/platform/systemLinks';
import {
  APP_LIST,
  getAppLinks,
  type NavigationOption,
  orderNavigationOptions,
} from '../domain/mapApps';

const logger = createLogger('🗺️ Maps');

export async function isAppInstalled(name: string, apps = APP_LIST): Promise<boolean> {
  const scheme = apps.find((app) => app.name === name)?.urlScheme;
  if (!scheme) return false;
  try {
    return await canOpenSystemLink(`${scheme}://`);
  } catch (error) {
    logger.warn('Can not open app: ', error);
    return false;
  }
}

/** The navigation apps of this device, and the way out. */
export async function getMapNavigationOptions(): Promise<NavigationOption[]> {
  const answers = await Promise.all(
    APP_LIST.map(async ({ name }) => [name, await isAppInstalled(name)] as const),
  );
  const installed = new Map<NavigationOption, boolean>(answers);
  return orderNavigationOptions((option) => installed.get(option) === true);
}

type Destination = {
  latitude: number;
  longitude: number;
  trackParams: TrackedStore;
  navigationOptions: readonly NavigationOption[];
  /** What the press does, in words. */
  message?: string;
};

/**
 * Hands a place to the system, which lets the customer choose among the navigation apps. Where nothing takes such
 * links, as on iPhones, the first of these apps that opens gets it.
 */
export async function openMapLocation({
  latitude,
  longitude,
  trackParams,
  navigationOptions,
}: Destination): Promise<void> {
  const place = `${latitude},${longitude}`;
  const name = trackParams.name ?? '';
  const linkTo = (label: string) => `geo:${place}?q=${place}(${label})`;
  const isOpened = await openUrl(linkTo(encodeURIComponent(name)), {
    encodeURI: false,
    trackedLink: linkTo(name),
    trackParams,
  });
  if (isOpened) return;
  // Analytics has heard of the press. Google Maps may be among the options without being there.
  for (const link of getAppLinks(navigationOptions, latitude, longitude)) {
    if (await isOpenedBySystem(link)) return;
  }
}

const isOpenedBySystem = (link: string): Promise<boolean> =>
  openSystemLink(link).then(
    () => true,
    () => false,
  );
