/*
 * Tests the list of brands and the sections against one shared history. It holds the awkward
 * cases: a payment without a brand, a month without label or transactions, and 'dkm' in two
 * months.
 */
import type { CommerceIdV2 } from '@/api/schema/enums';
import { getCommerceIds, getSections } from './filterHistory';

const at = (commerceId: CommerceIdV2 | null) => ({
  location: 'Gent',
  date: '2026-03-04',
  currency: 'EUR',
  amountTotal: 1,
  commerceId,
});
const history = [
  { monthLabel: 'March', transactions: [at('rilo'), at('dkm'), at(null)] },
  { monthLabel: null, transactions: null },
  { monthLabel: 'January', transactions: [at('dkm'), at('petrava')] },
];
/**
 * Reduces each section to its title followed by its brands, which keeps the expected values short.
 */
const describe = (chosen: CommerceIdV2[]) =>
  getSections(history, chosen).map(({ title, data }) => [
    title,
    ...data.map(({ commerceId }) => commerceId),
  ]);

test('each brand is offered once, where it first occurs', () => {
  expect(getCommerceIds(history)).toEqual(['rilo', 'dkm', 'petrava']);
});

// The payment without a brand appears only when nothing is chosen.
test.each([
  [
    'all payments',
    [],
    [
      ['March', 'rilo', 'dkm', null],
      ['January', 'dkm', 'petrava'],
    ],
  ],
  [
    'two brands',
    ['rilo', 'petrava'],
    [
      ['March', 'rilo'],
      ['January', 'petrava'],
    ],
  ],
  ['a brand of one month', ['petrava'], [['January', 'petrava']]],
] as [string, CommerceIdV2[], unknown][])('%s', (_, chosen, expected) => {
  expect(describe(chosen)).toEqual(expected);
});
