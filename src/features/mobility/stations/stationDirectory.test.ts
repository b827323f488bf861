import { EnergyType } from '@/api/schema/enums';
import type { Station } from './station';
import { rememberStations, stationDirectory } from './stationDirectory';

const plug = (id: string, isAvailable: boolean): Station => ({
  __typename: 'ChargingLocation',
  id,
  chargingLocationId: 1,
  isAvailable,
  operatorName: 'Somebody',
  address: null,
  geoCoordinates: null,
});
const pump: Station = {
  __typename: 'FuelStation',
  id: 'pump',
  fuelStationId: 1,
  name: null,
  address: null,
  geoCoordinates: null,
};

test('stations stay where they were, and are drawn anew only when something has changed', () => {
  rememberStations([plug('a', true), pump, plug('b', true)]);
  rememberStations([plug('c', true), plug('a', false)]);
  const known = stationDirectory.getState();
  expect(known[EnergyType.Charge]).toEqual([plug('a', false), plug('b', true), plug('c', true)]);
  expect(known[EnergyType.Fuel]).toEqual([pump]);

  rememberStations([pump, plug('b', true)]);
  expect(stationDirectory.getState()[EnergyType.Charge]).toBe(known[EnergyType.Charge]);
});
