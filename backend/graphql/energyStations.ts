import { plugsOf, pumpsOf, STATIONS, stationsAround, type Station } from '../world/energy.ts';
import { notFound } from './refusal.ts';

/** Where customers fuel and charge. */
export const energyStationResolvers = {
  energyStations: ({
    latitude,
    longitude,
    searchRadius,
    filter,
  }: {
    latitude: number;
    longitude: number;
    searchRadius: number;
    filter?: { energyType?: string[] };
  }) =>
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
              isAvailable: plugsOf(station).some(({ isFree }) => isFree),
              operatorName: station.name,
            }),
      })),
  energyStationDetails: ({ id, energyType }: { id: number; energyType: Station['kind'] }) => {
    const station =
      STATIONS.find((known) => known.id === id && known.kind === energyType) ?? notFound('station');
    const address = {
      postalCode: station.postcode,
      city: station.city,
      formatted: { line1: station.street, line2: `${station.postcode} ${station.city}` },
    };
    return station.kind === 'FUEL'
      ? { ...fuelDetails(station), address }
      : { ...chargingDetails(station), address };
  },
  stationInformation: (position: { latitude: number; longitude: number }) => {
    const station = stationsAround(position, 1).find(({ kind }) => kind === 'FUEL');
    if (!station) return { location: null, pumpList: [] };
    const isThere = stationsAround(position, 0.15).includes(station);
    return {
      location: {
        locationId: isThere ? String(station.id) : null,
        locationName: station.name,
        locationAddress: `${station.street}, ${station.postcode} ${station.city}`,
      },
      pumpList: isThere ? pumpsOf(station).map(answerPump) : [],
    };
  },
};

export const answerPump = ({ id, number, isBusy }: ReturnType<typeof pumpsOf>[number]) => ({
  pumpId: id,
  number,
  status: isBusy ? 'BUSY' : 'FREE',
});

function fuelDetails(station: Station) {
  return {
    __typename: 'FuelLocationDetails',
    name: station.name,
    isAvailable: true,
    products: ['Euro95', 'Euro98', 'Diesel', 'AdBlue'].map((code) => ({ code })),
    pumps: pumpsOf(station).map(({ id, number }) => ({ id, label: String(number) })),
  };
}

function chargingDetails(station: Station) {
  const plugs = plugsOf(station);
  const kinds = Map.groupBy(plugs, ({ connector, power }) => `${connector} ${power}`);
  return {
    __typename: 'ChargingLocationDetails',
    operatorName: station.name,
    isPetravaChargingLocation: true,
    allowsRemoteStart: true,
    connectors: [...kinds.values()].map((same) => {
      const free = same.filter(({ isFree }) => isFree).length;
      const { connector, power, current, price } = same[0]!;
      return {
        connectorType: connector,
        availabilityCount: free,
        hasAvailableConnectors: free > 0,
        powerType: current,
        power: { amount: power, unit: 'KW' },
        priceSummary: { amount: price, unit: 'KWH', currency: 'EUR' },
        priceDetail: {
          currency: 'EUR',
          fixedStartingCost: current === 'DC' ? 0.35 : 0,
          kwhRates: [{ amount: price, unit: 'KWH', limit: null }],
          hourRates:
            current === 'DC'
              ? [
                  { amount: 0, unit: 'HOUR', limit: 1 },
                  { amount: 6, unit: 'HOUR', limit: null },
                ]
              : null,
        },
      };
    }),
    plugs: plugs.map(({ id, label, isFree, connector }) => ({
      id,
      plugLabel: label,
      isAvailable: isFree,
      connectorType: connector,
    })),
  };
}
