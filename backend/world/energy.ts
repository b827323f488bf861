import { CITIES, distanceBetween } from './cities.ts';
import { PLACES, type Place } from './places.ts';

/** In euro, for a litre and for a kilowatt-hour. */
export const FUEL_PRICE = 1.709;
export const KWH_PRICE = 0.49;

export const FUEL_NAME = 'Euro 95 E10';

export type Station = {
  id: number;
  kind: 'FUEL' | 'CHARGE';
  name: string;
  street: string;
  postcode: string;
  city: string;
  latitude: number;
  longitude: number;
};

const fromPlace = (place: Place, kind: Station['kind'], id: number): Station => ({
  id,
  kind,
  name: kind === 'FUEL' ? place.name : 'Petrava Laden',
  street: place.street,
  postcode: place.city.postcode,
  city: place.city.name,
  latitude: place.latitude,
  longitude: place.longitude,
});

const halle = CITIES.find(({ name }) => name === 'Halle')!;

/** Where developers "stand" when they try fuelling from their desk. */
const deskStation = (id: number, name: string, latitude: number, longitude: number): Station => ({
  id,
  kind: 'FUEL',
  name: `Petrava 24 ${name}`,
  street: `Brugsesteenweg ${id % 300}`,
  postcode: halle.postcode,
  city: halle.name,
  latitude,
  longitude,
});

export const STATIONS: readonly Station[] = [
  deskStation(6901, 'Halle', 50.72713, 4.21738),
  deskStation(6902, 'Velmoor', 50.72766, 4.22067),
  ...PLACES.filter(({ type }) => type === 'FuelStation').map((place) =>
    fromPlace(place, 'FUEL', Number(place.branchId)),
  ),
  ...PLACES.filter(
    ({ features, isActive }) => isActive && features.includes('ChargingStation'),
  ).map((place) => fromPlace(place, 'CHARGE', 20_000 + Number(place.branchId))),
];

/** The nearest first; the radius in kilometres. */
export const stationsAround = (position: { latitude: number; longitude: number }, radius: number) =>
  STATIONS.map((station) => ({ station, away: distanceBetween(position, station) }))
    .filter(({ away }) => away <= radius)
    .toSorted((one, other) => one.away - other.away)
    .map(({ station }) => station);

export const pumpsOf = ({ id }: Station) =>
  Array.from({ length: 4 + (id % 3) }, (_, index) => ({
    id: `${id}-${index + 1}`,
    number: index + 1,
    isBusy: index === 2,
  }));

const PLUGS = [
  { connector: 'IEC_62196_TYPE2', power: 22, current: 'AC', price: KWH_PRICE },
  { connector: 'IEC_62196_TYPE2', power: 22, current: 'AC', price: KWH_PRICE },
  { connector: 'COMBO_TYPE2', power: 150, current: 'DC', price: 0.69 },
  { connector: 'COMBO_TYPE2', power: 150, current: 'DC', price: 0.69 },
] as const;

export const plugsOf = ({ id }: Station) =>
  PLUGS.map((plug, index) => ({
    ...plug,
    id: `${id}-${index + 1}`,
    label: `${index + 1}`,
    isFree: (id + index) % 4 !== 1,
  }));
