import {
  CHARGING_CONNECTOR_DETAIL_SCREEN,
  ENERGY_STATION_FINDER_SCREEN,
  FUELLING_STATION_DETAILS,
  MODAL_ENERGY_STATION_NAVIGATOR,
} from '@/navigation/routes';

const MOBILITY_ROUTES = [
  ENERGY_STATION_FINDER_SCREEN,
  CHARGING_CONNECTOR_DETAIL_SCREEN,
  FUELLING_STATION_DETAILS,
] as const;

type MobilityRoute = (typeof MOBILITY_ROUTES)[number];
type OpenRoute = { name: string; params?: object; state?: { routes: readonly OpenRoute[] } };

/** The places to which customers return once they may fuel and charge. */
export const isValidMobilityRoute = (name: string): name is MobilityRoute =>
  MOBILITY_ROUTES.some((route) => route === name);

/** The last such place among these screens, the map that stands above them included. */
export const findLastMobilityRoute = (routes: readonly OpenRoute[] = []): OpenRoute | undefined =>
  routes.reduce<OpenRoute | undefined>((found, route) => {
    if (route.name === MODAL_ENERGY_STATION_NAVIGATOR) {
      return findLastMobilityRoute(route.state?.routes);
    }
    return isValidMobilityRoute(route.name) ? route : found;
  }, undefined);
