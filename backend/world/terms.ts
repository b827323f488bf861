/*
 * Keeps which terms a customer has accepted and when. A record maps a key of code and version to a
 * time; it is seeded from the customer's state until the first change, after which the stored
 * record counts. `acceptNow` adds to it through `acceptances`.
 */
import { now } from '../control/state.ts';
import { findCustomer, STATES_WITH_OPEN_TERMS } from './customers.ts';
import { text } from './language.ts';
import { saved } from './saved.ts';

/**
 * The version is part of the key under which acceptance is kept. Raise it and stored records lack
 * the new key, while seeded ones have it at once, as the seed goes through this list.
 */
export const TERMS = [
  {
    code: 'X_TC_YELTO',
    file: 'X_TC_YELTODIGITAL',
    version: 'V0202603010',
    title: text(
      'algemene voorwaarden van Yelto',
      'conditions générales de Yelto',
      'Yelto terms and conditions',
    ),
  },
  {
    code: 'X_TC_PIKWELL',
    file: 'X_TC_PIKWELL',
    version: 'V0202601150',
    title: text(
      'algemene voorwaarden van Pikwell',
      'conditions générales de Pikwell',
      'Pikwell terms and conditions',
    ),
  },
] as const;

/** Of the paper card, which is gone; so is the document. */
export const FORMER_TERMS = {
  code: 'X_TC_CARD',
  file: null,
  version: 'V0201805250',
  title: text(
    'reglement van de papieren klantenkaart',
    'règlement de la carte de fidélité en papier',
    'rules of the paper loyalty card',
  ),
};

/** By code and version: when it was accepted. */
export const acceptances = saved<Record<string, string>>('terms', (sub) => {
  // An unknown customer has no state and counts as open, so nothing is taken as accepted.
  const state = findCustomer(sub)?.state;
  const isOpen = state === undefined || STATES_WITH_OPEN_TERMS.includes(state);
  // Open gives an empty record, without the former terms either. Otherwise there are three
  // entries: the two current terms with one shared time, and those of the card with an older one.
  return isOpen
    ? {}
    : {
        ...Object.fromEntries(
          TERMS.map((terms) => [acceptanceKey(terms), '2026-03-02T08:15:00.000Z']),
        ),
        [acceptanceKey(FORMER_TERMS)]: '2018-06-11T14:40:00.000Z',
      };
});

/**
 * Defined below the seed that uses it, which works because the seed runs only on a read. Reading
 * `acceptances` while this module loads, above this line, would throw.
 */
export const acceptanceKey = ({ code, version }: { code: string; version: string }) =>
  `${code} ${version}`;

/**
 * Returns the time it stored, since the assignment is also the result of the edit. Accepting the
 * same version again overwrites the earlier time. The first call keeps the seeded entries along
 * with the new one. Pass `at` to give several terms the same moment.
 */
export const acceptNow = (
  sub: string,
  terms: { code: string; version: string },
  at = now().toISOString(),
) => acceptances.change(sub, (accepted) => (accepted[acceptanceKey(terms)] = at));
