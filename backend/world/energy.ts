/*
 * Sets up the fuel and charging stations, and finds those around a position. `STATIONS` is put
 * together once, on loading: invented stations first, then the simulator, then those that belong
 * to places. Pumps and plugs aren't stored but derived from a station at each call, and their ids
 * come out the same every time. The order of `STATIONS` matters to whoever picks from it by index.
 */
import { SITES, type Site } from './chargingSites.ts';
import { CITIES, distanceBetween } from './cities.ts';
import { PLACES, type Place } from './places.ts';

/** In euro, for a litre. */
export const FUEL_PRICE = 1.709;

export const FUEL_NAME = 'Euro 95 E10';

type Somewhere = {
  id: number;
  street: string;
  postcode: string;
  city: string;
  latitude: number;
  longitude: number;
};

export type FuelStation = Somewhere & {
  kind: 'FUEL';
  name: string;
  /** False while it is out of order. */
  isOpen: boolean;
};

export type ChargingStation = Somewhere & { kind: 'CHARGE'; name: string; site: Site };

/**
 * `kind` tells the two apart for the compiler: only after checking it can `isOpen` or `site` be
 * read.
 */
export type Station = FuelStation | ChargingStation;

/**
 * Flattens the nested city of a place into the fields that stations carry. The id is left out,
 * because fuel and charging number their stations differently.
 */
const whereIs = ({ street, city, latitude, longitude }: Place) => ({
  street,
  postcode: city.postcode,
  city: city.name,
  latitude,
  longitude,
});

const fuelStation = (id: number, name: string, where: Omit<Somewhere, 'id'>): FuelStation => ({
  ...where,
  id,
  kind: 'FUEL',
  name: `Petrava 24 ${name}`,
  isOpen: true,
});

const chargingStation = (
  id: number,
  site: Site,
  where: Omit<Somewhere, 'id'>,
): ChargingStation => ({
  ...where,
  id,
  kind: 'CHARGE',
  name: site.operator,
  site,
});

/**
 * The town must be spelled as in `CITIES`. The stations below are made while the module loads, so
 * an unknown name would stop the whole import.
 */
const inTown = (name: string, street: string, latitude: number, longitude: number) => {
  const { postcode } = CITIES.find((city) => city.name === name)!;
  return { street, postcode, city: name, latitude, longitude };
};

/** Where developers "stand" when they try fuelling and charging from their desk; a browser stands in Brussels. */
const DESK_STATIONS: readonly Station[] = [
  fuelStation(6901, 'Halle', inTown('Halle', 'Brugsesteenweg 1', 50.72713, 4.21738)),
  fuelStation(6902, 'Velmoor', inTown('Halle', 'Brugsesteenweg 2', 50.72766, 4.22067)),
  fuelStation(6903, 'Zavelplein', inTown('Brussel', 'Zavelstraat 12', 50.84982, 4.35285)),
  {
    ...fuelStation(6904, 'Kolenmarkt', inTown('Brussel', 'Kolenmarkt 40', 50.85127, 4.3537)),
    isOpen: false,
  },
  chargingStation(30_001, SITES.usual, inTown('Brussel', 'Bergstraat 3', 50.85109, 4.3508)),
  chargingStation(
    30_002,
    SITES.atPetrolStation,
    inTown('Brussel', 'Zavelstraat 12', 50.8495, 4.35303),
  ),
  chargingStation(30_003, SITES.full, inTown('Brussel', 'Grasmarkt 61', 50.84912, 4.35118)),
  chargingStation(30_004, SITES.cardOnly, inTown('Brussel', 'Kaasmarkt 9', 50.85021, 4.3492)),
  chargingStation(30_005, SITES.unknown, inTown('Brussel', 'Korenstraat 22', 50.85172, 4.35236)),
  chargingStation(30_006, SITES.tiered, inTown('Brussel', 'Wolstraat 17', 50.84899, 4.35226)),
];

/** The operator's own simulator, which developers may choose in the app. */
const SIMULATOR = chargingStation(
  180_349,
  SITES.usual,
  inTown('Halle', 'Brugsesteenweg 3', 50.7269, 4.2182),
);
const SIMULATED_PLUG = '407619';

/** What stands at the stores, one after the other. */
const { usual, tiered, atPetrolStation, full, cardOnly, unknown } = SITES;
/**
 * Nine entries, repeated along the stores, with `usual` in five of them so that the special cases
 * stay rarer.
 */
const SITES_IN_TURN = [usual, tiered, usual, usual, atPetrolStation, usual, full, usual, cardOnly];

/**
 * A place with both kinds gets two ids: branch 512 fuels as 512 and charges as 20512. The index
 * counts only active places with chargers, so adding or closing one shifts the sites of those
 * after it. Index 10 takes entry 1, `tiered`; index 24 would take entry 6, `full`, but every 25th
 * place is `unknown` instead.
 */
export const STATIONS: readonly Station[] = [
  ...DESK_STATIONS,
  SIMULATOR,
  ...PLACES.filter(({ type }) => type === 'FuelStation').map((place) => ({
    ...fuelStation(Number(place.branchId), '', whereIs(place)),
    name: place.name,
  })),
  ...PLACES.filter(
    ({ features, isActive }) => isActive && features.includes('ChargingStation'),
  ).map((place, index) =>
    chargingStation(
      20_000 + Number(place.branchId),
      index % 25 === 24 ? unknown : SITES_IN_TURN[index % SITES_IN_TURN.length]!,
      whereIs(place),
    ),
  ),
];

/** The nearest first; the radius in kilometres. */
export const stationsAround = (position: { latitude: number; longitude: number }, radius: number) =>
  STATIONS.map((station) => ({ station, away: distanceBetween(position, station) }))
    .filter(({ away }) => away <= radius)
    .toSorted((one, other) => one.away - other.away)
    .map(({ station }) => station);

/** By the number on the pump: one is always taken, one waits too long for its customer, one doesn't start. */
const PUMP_FAULTS: Record<number, 'taken' | 'cancels' | 'jams'> = {
  3: 'taken',
  4: 'cancels',
  5: 'jams',
};

/**
 * Gives four to six pumps, depending on the id. Station 6901 leaves 1 when divided by 3 and has
 * five, "6901-1" to "6901-5"; 6903 leaves 0 and has four, so none there jams. Pumps without an
 * entry in `PUMP_FAULTS` have an undefined fault.
 */
export const pumpsOf = ({ id }: FuelStation) =>
  Array.from({ length: 4 + (id % 3) }, (_, index) => ({
    id: `${id}-${index + 1}`,
    number: index + 1,
    fault: PUMP_FAULTS[index + 1],
  }));

/**
 * Copies each plug, since stations share the same site objects and an id written into those would
 * show up at all of them. Only the simulator's first plug has a fixed id; the others count from 1,
 * such as "30001-2".
 */
export const plugsOf = ({ id, site }: ChargingStation) =>
  site.plugs.map((plug, index) => ({
    ...plug,
    id: id === SIMULATOR.id && index === 0 ? SIMULATED_PLUG : `${id}-${index + 1}`,
    label: `${index + 1}`,
  }));
