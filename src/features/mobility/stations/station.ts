import type { GetEnergyStationQuery, GetEnergyStationsQuery } from '@/api/schema';
import { EnergyType } from '@/api/schema/enums';

/** A petrol station or a charging location, as the map knows it. */
export type Station = NonNullable<GetEnergyStationsQuery['energyStations']>[number];

type Details = NonNullable<GetEnergyStationQuery['energyStationDetails']>;
export type FuelDetails = Extract<Details, { __typename: 'FuelLocationDetails' }>;
export type ChargingDetails = Extract<Details, { __typename: 'ChargingLocationDetails' }>;

/** The plugs of one type and power at a charging location. */
export type ConnectorGroup = NonNullable<ChargingDetails['connectors']>[number];

/** What the server wants to hear about a station: the `id` on the map is another one. */
export type StationIdentification = { id: string; energyType: EnergyType };

export const getEnergyStationIdentification = (station: Station): StationIdentification =>
  station.__typename === 'FuelStation'
    ? { id: String(station.fuelStationId), energyType: EnergyType.Fuel }
    : { id: String(station.chargingLocationId), energyType: EnergyType.Charge };

export const getStationName = (station: Station) =>
  (station.__typename === 'FuelStation' ? station.name : station.operatorName) ?? '';
