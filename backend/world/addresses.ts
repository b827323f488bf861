import { findCity, isSameName, STREETS } from './cities.ts';
import { HOMES } from './homes.ts';

type Entered = {
  countryCode: string;
  postalCode?: string | null;
  locationName?: string | null;
  streetName?: string | null;
  houseNumber?: string | null;
};

type Refusal = {
  /** What the app tells mistakes apart by. */
  type: string;
  /** What the customer may have meant. */
  addressSuggestions?: object[];
};

const POSTAL_CODES: Record<string, RegExp> = {
  BE: /^[1-9]\d{3}$/,
  LU: /^[1-9]\d{3}$/,
  FR: /^(?!00)\d{5}$/,
};

const KNOWN_STREETS: readonly string[] = [
  ...STREETS.nl,
  ...STREETS.fr,
  ...Object.values(HOMES).map(([, , , street]) => street),
];

/** Knows the towns of the seeds; an address elsewhere is taken as it is, unless its postal code can't be. */
export function findAddressMistake(entered: Entered): Refusal | undefined {
  const { countryCode, postalCode, locationName, streetName, houseNumber } = entered;
  if (!postalCode || !locationName || !streetName) return { type: 'MANDATORY_FIELDS_UNFILLED' };
  if (!(POSTAL_CODES[countryCode]?.test(postalCode) ?? true)) {
    return { type: 'POSTALCODE_NOT_FOUND' };
  }
  const town = findCity(countryCode, postalCode);
  if (town && !KNOWN_STREETS.some((street) => isSameName(street, streetName))) {
    return countryCode === 'FR'
      ? { type: 'AMBIGUOUS_STREET', addressSuggestions: suggest(entered, town.name) }
      : { type: 'STREET_NOT_FOUND' };
  }
  return houseNumber && !/\d/.test(houseNumber) ? { type: 'INVALID_HOUSENR' } : undefined;
}

const MOST_SUGGESTIONS = 4;

/** The same house in other French streets, those first that share a word with what was entered. */
function suggest(entered: Entered, locationName: string): object[] {
  const words = getWords(entered.streetName ?? '');
  const isAlike = (street: string) =>
    getWords(street).some((part) => words.some((word) => isSameName(part, word)));
  return [...STREETS.fr]
    .toSorted((one, other) => Number(isAlike(other)) - Number(isAlike(one)))
    .slice(0, MOST_SUGGESTIONS)
    .map((streetName) => ({ ...entered, locationName, streetName, countryName: 'France' }));
}

const getWords = (street: string) => street.split(/[\s’'-]+/).filter((word) => word.length > 3);
