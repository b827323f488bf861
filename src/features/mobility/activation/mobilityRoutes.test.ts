/*
 * Runs the search over small hand-made route lists and compares by identity, so a copy of the
 * right route would fail.
 */
import { findLastMobilityRoute } from './mobilityRoutes';

const map = { name: 'ENERGY_STATION_FINDER_SCREEN' };
const station = { name: 'FUELLING_STATION_DETAILS' };
/**
 * Nests routes as the state of the map's navigator, which the search descends into.
 */
const above = (...routes: { name: string }[]) => ({
  name: 'MODAL_ENERGY_STATION_NAVIGATOR',
  state: { routes },
});

test.each([
  ['the last place wins', [map, station, { name: 'PROFILE_DETAIL' }], station],
  ['what stands above everything counts more', [map, above(map, station)], station],
  ['an empty map leads nowhere', [map, { name: 'MODAL_ENERGY_STATION_NAVIGATOR' }], undefined],
  ['the overview is no such place', [{ name: 'MOBILITY_OVERVIEW_SCREEN' }], undefined],
])('%s', (_, routes, expected) => {
  expect(findLastMobilityRoute(routes)).toBe(expected);
});
