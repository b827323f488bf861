/*
 * Builds a fixed list of places when the module loads, by crossing a table of chains with the
 * towns they serve. Nothing is random: branch numbers, addresses, spots and rare features follow
 * from a place's position in its chain, so each start gives the same list. A few named exceptions
 * are laid over the result last. Opening hours are kept per weekday and worked out per date on
 * request, which is where holidays and early closing come in.
 */
import { CITIES, STREETS, type City } from './cities.ts';
import { addDays, localDay, weekday } from './localTime.ts';

export type PlaceTypeId = 'Store' | 'FuelStation' | 'CollectionPoint';

export type Place = {
  placeId: string;
  branchId: string;
  type: PlaceTypeId;
  storeType: string;
  name: string;
  city: City;
  street: string;
  latitude: number;
  longitude: number;
  sellingPartners: string[];
  features: string[];
  /**
   * The regular hours only; openingOn turns them into the hours of a given date.
   */
  week: Week;
  /** False while it is closed for works. */
  isActive: boolean;
  /** Closed since a moment ago: lists don't know it yet. */
  hasJustClosed?: boolean;
  /** The day after tomorrow its doors close early. */
  takesStock?: boolean;
  hasPicture?: boolean;
};

/** Opening periods from Sunday to Saturday. */
type Week = readonly (readonly [from: string, to: string][])[];

/**
 * Each of the days gets the same periods array, which the readonly type keeps from being changed
 * for one day alone.
 */
function days(count: number, ...periods: Week[number]): Week {
  return Array.from({ length: count }, () => periods);
}

/**
 * A week needs exactly seven entries, because openingOn looks a day up without checking: here 1 +
 * 4 + 1 + 1, with Friday open an hour longer.
 */
const DAYTIME: Week = [
  [],
  ...days(4, ['08:00', '20:00']),
  [['08:00', '21:00']],
  [['08:00', '20:00']],
];
const SUNDAY_TOO: Week = [[['08:30', '12:30']], ...days(6, ['07:30', '20:00'])];
const WITH_BREAK: Week = [
  [],
  ...days(5, ['09:00', '12:30'], ['13:30', '18:30']),
  [['09:00', '18:30']],
];
/**
 * The end is 24:00 and not 00:00, so that it still sorts after the start when times are compared
 * as text.
 */
const ALWAYS: Week = days(7, ['00:00', '24:00']);

type Chain = {
  storeType: string;
  type: PlaceTypeId;
  name: string;
  /**
   * The first branch number; later places add 3 each. The steps of two chains must not meet, since
   * lookups return the first match.
   */
  branch: number;
  /** In every n-th town of its countries. */
  every: number;
  countries: readonly City['country'][];
  week: Week;
  features: string[];
  /** What only every n-th place of the chain has. */
  rarely?: Record<string, number>;
};

const SERVICES = [
  'Bancontact',
  'Visa',
  'Mastercard',
  'MealVouchersEdenred',
  'MealVouchersMonizze',
  'YeltoAvailable',
];

/**
 * The order matters: a chain's index feeds the street and the coordinates in makePlace, so
 * inserting one in the middle moves the places of all chains after it. Their branch numbers stay.
 */
const CHAINS: readonly Chain[] = [
  {
    storeType: 'Harvel',
    type: 'Store',
    name: 'Harvel',
    branch: 600,
    every: 1,
    countries: ['BE', 'LU'],
    week: DAYTIME,
    features: [
      'Butchery',
      'Bakery',
      'Cheese',
      'GiftCards',
      'BPost',
      'ChargingStation',
      ...SERVICES,
    ],
  },
  {
    storeType: 'Rilo',
    type: 'Store',
    name: 'Rilo',
    branch: 3400,
    every: 2,
    countries: ['BE'],
    week: SUNDAY_TOO,
    features: ['BreadAndPastry', 'Lotto', 'UPS', ...SERVICES],
  },
  {
    storeType: 'Terravi',
    type: 'Store',
    name: 'Terravi',
    branch: 4100,
    every: 3,
    countries: ['BE', 'LU'],
    week: DAYTIME,
    features: ['FruitsAndVegetables', 'Cheese', 'Wine', ...SERVICES],
  },
  {
    storeType: 'Pikwell',
    type: 'CollectionPoint',
    name: 'Pikwell',
    branch: 5200,
    every: 2,
    countries: ['BE', 'LU'],
    week: DAYTIME,
    features: ['ClickAndCollect', 'PektoDKM', 'PektoTerravi'],
  },
  {
    storeType: 'PETRAVA24',
    type: 'FuelStation',
    name: 'Petrava 24',
    branch: 7000,
    every: 2,
    countries: ['BE', 'LU'],
    week: ALWAYS,
    features: [
      'Diesel',
      'Euro95',
      'Euro98',
      'AdBlue',
      'TireInflationSystem',
      'PaymentByApp',
      'Bancontact',
    ],
    rarely: { CNG: 3, Hydrogen: 7 },
  },
  {
    storeType: 'Cradlo',
    type: 'Store',
    name: 'Cradlo',
    branch: 8100,
    every: 6,
    countries: ['BE'],
    week: WITH_BREAK,
    features: ['BabyClothing', 'GiftCards', 'Bancontact'],
  },
  {
    storeType: 'Wondrix',
    type: 'Store',
    name: 'Wondrix',
    branch: 8300,
    every: 5,
    countries: ['BE'],
    week: WITH_BREAK,
    features: ['GiftCards', 'Bancontact'],
  },
  {
    storeType: 'Zovin',
    type: 'Store',
    name: 'Zovin',
    branch: 8500,
    every: 7,
    countries: ['BE'],
    week: WITH_BREAK,
    features: ['Bancontact', 'Visa'],
  },
  {
    storeType: 'Vinoteq',
    type: 'Store',
    name: 'Vinoteq',
    branch: 8700,
    every: 8,
    countries: ['BE'],
    week: WITH_BREAK,
    features: ['Wine', 'Beer', 'GiftBaskets'],
  },
  {
    storeType: 'Nordo',
    type: 'Store',
    name: 'Nordo',
    branch: 8900,
    every: 6,
    countries: ['BE'],
    week: WITH_BREAK,
    features: ['Bancontact', 'GiftCards'],
    rarely: { BPost: 2, UPS: 3 },
  },
  {
    storeType: 'QztHarvel',
    type: 'Store',
    name: 'Harvel',
    branch: 9100,
    every: 1,
    countries: ['FR'],
    week: DAYTIME,
    features: ['Butchery', 'Bakery', 'CarteBleue'],
  },
  {
    storeType: 'QztPekto',
    type: 'CollectionPoint',
    name: 'Pikwell',
    branch: 9300,
    every: 2,
    countries: ['FR'],
    week: DAYTIME,
    features: ['ClickAndCollect'],
  },
];

/**
 * Looked up by storeType and not by name, so the French chains that share the names Harvel and
 * Pikwell get no partners.
 */
const PARTNERS: Record<string, Partial<Record<City['country'], string[]>>> = {
  Harvel: { BE: ['Reduz'], LU: ['Redaz'] },
  Terravi: { BE: ['Tervbe'], LU: ['Tervlu'] },
  Pikwell: { BE: ['Reduz', 'Tervbe'], LU: ['Redaz', 'Tervlu'] },
};

/** Here and there a collection point has room for one brand only. */
function partnersOf({ storeType }: Chain, { country }: City, position: number): string[] {
  const partners = PARTNERS[storeType]?.[country] ?? [];
  // Of every eight Pikwell places, the sixth keeps the first partner and the seventh the second.
  // In Belgium position 13 gives 13 % 8 = 5, index 0, so Reduz alone; position 12 gives -1 and
  // keeps both.
  const only = storeType === 'Pikwell' ? [5, 6].indexOf(position % 8) : -1;
  return only < 0 ? partners : partners.slice(only, only + 1);
}

/** What seldom happens, at one place each. */
const ODDITIES: Record<string, Partial<Place>> = {
  'Harvel Ledeberg': { isActive: false },
  'Rilo Brussel': { isActive: false },
  'Harvel Mariakerke': { hasJustClosed: true },
  'Harvel Sint-Amandsberg': { week: WITH_BREAK },
  'Harvel Gentbrugge': { name: 'Harvel Gentbrugge Kerk & Markt', takesStock: true },
  'Rilo Ledeberg': { name: 'Rilo Ledeberg #2' },
  'Pikwell Leuven': { isActive: false },
  'Harvel Wondelgem': { week: SUNDAY_TOO, hasPicture: false },
};

/**
 * Runs at load, so the tables it reads must stand above it. The first position counts towns in the
 * chain's countries, the second only those that were kept: with every = 6, towns 0, 6 and 12
 * become positions 0, 1 and 2.
 */
export const PLACES: readonly Place[] = CHAINS.flatMap((chain, line) =>
  CITIES.filter(({ country }) => chain.countries.includes(country))
    .filter((_, position) => position % chain.every === 0)
    .map((city, position) => makePlace(chain, line, city, position)),
);

function makePlace(chain: Chain, line: number, city: City, position: number): Place {
  // Position 2 of Rilo gives 3400 + 6 = 3406, and from that the placeId 34061.
  const branch = chain.branch + position * 3;
  const turn = (line * 41 + position * 67) % 360;
  const streets = STREETS[city.speaks];
  // Stays within 1 to 180: branch 600 gives 7800 % 180 + 1 = 61.
  const number = ((branch * 13) % 180) + 1;
  // Also the key into ODDITIES, so renaming a chain or a town silently drops its exception.
  const name = `${chain.name} ${city.name}`;
  // Position 0 gets all rare features of its chain. At Petrava, CNG comes back at 3 and 6,
  // Hydrogen at 7.
  const rare = Object.entries(chain.rarely ?? {}).flatMap(([feature, every]) =>
    position % every === 0 ? feature : [],
  );
  // The exceptions are spread last so that they win over the computed values, even over the name;
  // a place without one spreads undefined, which adds nothing.
  return {
    placeId: String(branch * 10 + 1),
    branchId: String(branch),
    type: chain.type,
    storeType: chain.storeType,
    name,
    city,
    street: `${streets[(line * 3 + position) % streets.length]} ${number}`,
    // Around the centre of the town, every chain on its own side.
    latitude: city.latitude + 0.009 * Math.sin(turn),
    longitude: city.longitude + 0.014 * Math.cos(turn),
    sellingPartners: partnersOf(chain, city, position),
    features: [...chain.features, ...rare],
    week: chain.week,
    isActive: true,
    ...ODDITIES[name],
  };
}

export const findPlace = (placeId: string) => PLACES.find((place) => place.placeId === placeId);

/** The web shop names its points by their branch. */
export const findPoint = (branchId: string) =>
  PLACES.find((place) => place.type === 'CollectionPoint' && place.branchId === branchId);

/** Days on which every store stays closed; stations don't. */
const HOLIDAYS = new Set(['01-01', '05-01', '07-21', '12-25']);
/**
 * Drops the year from a YYYY-MM-DD day, so only holidays with a fixed date can be in the set.
 */
const isHoliday = (day: string) => HOLIDAYS.has(day.slice(5));

/**
 * Gives the hours of one day. It doesn't look at isActive or hasJustClosed, so a caller has to
 * check those itself.
 */
export function openingOn({ week, type, takesStock }: Place, day: string) {
  const holiday = isHoliday(day);
  // A holiday is never an eve as well, even when another follows it. Stocktaking is counted from
  // today, so the day it falls on moves along with the calendar.
  const eve =
    !holiday &&
    (isHoliday(addDays(day, 1)) || (takesStock === true && day === addDays(localDay(), 2)));
  const usual = week[weekday(day)]!;
  // Comes before the holiday rule, because stations keep their usual hours then; the holiday is
  // still reported.
  if (type === 'FuelStation') return { holiday, periods: usual, isUnusual: false };
  // Closing is unusual only if the place would have been open: a holiday on a Sunday changes
  // nothing for a store that is shut on Sundays.
  if (holiday) return { holiday, periods: [], isUnusual: usual.length > 0 };
  // On the eve of a holiday, or to take stock, the doors close early.
  const periods = eve
    ? usual.map(([from, to]): [string, string] => [from, to > '18:00' ? '18:00' : to])
    : usual;
  // With a break, 13:30 to 18:30 has become 13:30 to 18:00, while 09:00 to 12:30 is left alone.
  // Comparing as text works because the hours have two digits.
  return { holiday, periods, isUnusual: eve && usual.length > 0 };
}
