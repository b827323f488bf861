/*
 * Finds fuel and charging stations around a position, details one of them, and tells at which fuel
 * station the customer is standing. Both kinds come from the same world data and are told apart by
 * kind, which decides the shape of each answer. Whether a plug or pump is free is asked for the
 * calling device, so the deviceId of the context travels down to each of these checks.
 */
import type { Tariff } from '../world/chargingSites.ts';
import {
  plugsOf,
  pumpsOf,
  stationsAround,
  type ChargingStation,
  type FuelStation,
  type Station,
} from '../world/energy.ts';
import { findStation, isFree } from '../world/mobility.ts';
import type { Context } from './context.ts';
import { notFound } from './refusal.ts';

/** Where customers fuel and charge. */
export const energyStationResolvers = {
  // The id of an answer joins kind and number, as in "FUEL-12", while the number alone goes into
  // the field of its kind. The details query needs both parts to find the station again.
  energyStations: (
    {
      latitude,
      longitude,
      searchRadius,
      filter,
    }: {
      latitude: number;
      longitude: number;
      /**
       * In metres, whereas stationsAround takes kilometres: 5000 becomes 5.
       */
      searchRadius: number;
      /**
       * Without energyType both kinds are shown; an empty list shows none.
       */
      filter?: { energyType?: string[] };
    },
    context: Context,
  ) =>
    stationsAround({ latitude, longitude }, searchRadius / 1000)
      .filter(({ kind }) => !filter?.energyType || filter.energyType.includes(kind))
      .map((station) => ({
        id: `${station.kind}-${station.id}`,
        geoCoordinates: { latitude: station.latitude, longitude: station.longitude },
        address: `${station.street}, ${station.postcode} ${station.city}`,
        ...(station.kind === 'FUEL'
          ? { __typename: 'FuelStation', fuelStationId: station.id, name: station.name }
          : {
              __typename: 'ChargingLocation',
              chargingLocationId: station.id,
              isAvailable: plugsOf(station).some((plug) => isFree(plug, context.deviceId)),
              operatorName: station.name,
            }),
      })),
  energyStationDetails: (
    { id, energyType }: { id: number; energyType: Station['kind'] },
    context: Context,
  ) => {
    const station = findStation(energyType, id) ?? notFound('station');
    const address = {
      postalCode: station.postcode,
      city: station.city,
      formatted: { line1: station.street, line2: `${station.postcode} ${station.city}` },
    };
    return station.kind === 'FUEL'
      ? { ...fuelDetails(station), address }
      : { ...chargingDetails(station, context), address };
  },
  stationInformation: (position: { latitude: number; longitude: number }, context: Context) => {
    // The type guard narrows the result to a fuel station, which pumpsOf below relies on. Closed
    // stations are passed over.
    const findWithin = (kilometres: number) =>
      stationsAround(position, kilometres).find(
        (station): station is FuelStation => station.kind === 'FUEL' && station.isOpen,
      );
    const station = findWithin(1);
    if (!station) return { location: null, pumpList: [] };
    // Within 150 metres the customer counts as being there. A station 400 metres away is answered
    // with name and address, but with a null locationId and no pumps; at 100 metres the id and the
    // pumps are added. The comparison is by identity, so stationsAround has to hand out the same
    // object for both searches.
    const isThere = findWithin(0.15) === station;
    return {
      location: {
        locationId: isThere ? String(station.id) : null,
        locationName: station.name,
        locationAddress: `${station.street}, ${station.postcode} ${station.city}`,
      },
      pumpList: isThere ? pumpsOf(station).map((pump) => answerPump(pump, context)) : [],
    };
  },
};

export const answerPump = (pump: ReturnType<typeof pumpsOf>[number], { deviceId }: Context) => ({
  pumpId: pump.id,
  number: pump.number,
  status: isFree(pump, deviceId) ? 'FREE' : 'BUSY',
});

const fuelDetails = (station: FuelStation) => ({
  __typename: 'FuelLocationDetails',
  name: station.name,
  isAvailable: station.isOpen,
  products: ['Euro95', 'Euro98', 'Diesel', 'AdBlue'].map((code) => ({ code })),
  pumps: pumpsOf(station).map(({ id, number }) => ({ id, label: String(number) })),
});

function chargingDetails(station: ChargingStation, { deviceId }: Context) {
  // Asked once per plug, so that the counts per connector and the list of plugs below can't
  // contradict each other.
  const plugs = plugsOf(station).map((plug) => ({ ...plug, isFree: isFree(plug, deviceId) }));
  // Plugs are summed up by connector and power together: the same connector at 22 and at 50 makes
  // two groups. Plugs of unknown power share a group per connector.
  const kinds = Map.groupBy(plugs, ({ connector, power }) => `${connector} ${power}`);
  return {
    __typename: 'ChargingLocationDetails',
    operatorName: station.name,
    isPetravaChargingLocation: station.site.isOwn,
    allowsRemoteStart: station.site.allowsRemoteStart,
    connectors: [...kinds.values()].map((same) => {
      const free = same.filter((plug) => plug.isFree).length;
      // A group is never empty, so the first plug exists. It speaks for the whole group, which
      // holds for current and tariff only if plugs of the same connector and power share them.
      const { connector, power, current, tariff } = same[0]!;
      return {
        connectorType: connector,
        availabilityCount: free,
        hasAvailableConnectors: free > 0,
        powerType: current,
        power: power === null ? null : { amount: power, unit: 'KW' },
        priceSummary: tariff && priceOfAll(tariff),
        priceDetail: tariff && answerTariff(tariff),
      };
    }),
    plugs: plugs.map((plug) => ({
      id: plug.id,
      plugLabel: plug.label,
      isAvailable: plug.isFree,
      connectorType: plug.connector,
    })),
  };
}

/** Only where a kilowatt-hour always costs the same. */
const priceOfAll = ({ energy }: Tariff) =>
  energy.length === 1 ? { amount: energy[0]!.amount, unit: 'KWH', currency: 'EUR' } : null;

/**
 * Rates per hour are optional, and a tariff without them answers null instead of an empty list.
 * Unlike the summary, this lists each energy rate, also when there are several.
 */
const answerTariff = ({ start, energy, time }: Tariff) => ({
  currency: 'EUR',
  fixedStartingCost: start,
  kwhRates: energy.map((rate) => ({ ...rate, unit: 'KWH' })),
  hourRates: time?.map((rate) => ({ ...rate, unit: 'HOUR' })) ?? null,
});
