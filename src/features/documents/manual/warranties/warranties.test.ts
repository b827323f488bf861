/** @jest-environment node */
import { checkIfWarrantyWillExpireInComingMonth } from './expiry';
import { groupWarranties } from './groupWarranties';
import { getPeriod, getWarrantyEnd } from './period';

/**
 * Written without a zone, so it is read as local time, like the other strings here. The
 * comparisons therefore come out the same in whatever zone the tests run.
 */
const NOW = new Date('2026-01-31T12:00:00');

const of = (id: string, validBefore: string | null) => ({ id, validBefore });

// Kettle ends one second after `NOW` and still holds; radio ends exactly at `NOW` and already
// counts as expired.
test('what ends soonest comes first, what ended last comes first of the rest', () => {
  const bike = of('bike', '2028-01-01T12:00:00');
  const kettle = of('kettle', '2026-01-31T12:00:01');
  const radio = of('radio', '2026-01-31T12:00:00');
  const lamp = of('lamp', '2024-01-01T12:00:00');
  expect(groupWarranties([bike, lamp, radio, kettle], NOW)).toEqual([
    { title: 'Valid', data: [kettle, bike] },
    { title: 'Expired', data: [radio, lamp] },
  ]);
  // A group without warranties gives no section, so a single valid one yields one section and not
  // two.
  expect(groupWarranties([bike], NOW)).toHaveLength(1);
});

test.each([
  ['2026-01-31T11:59:59', false],
  ['2026-02-10T12:00:00', true],
  ['2026-03-31T12:00:00', false],
  [null, false],
])('a warranty until %s ends within a month: %s', (validBefore, isSoon) => {
  expect(checkIfWarrantyWillExpireInComingMonth(validBefore, NOW)).toBe(isSoon);
});

// Months count from 0, so the first case starts on 29 February 2024. One year later has no such
// day and the end falls back to the 28th; four years later it exists again.
test.each([
  [new Date(2024, 1, 29, 12), '1', new Date(2025, 1, 28, 12)],
  [new Date(2024, 1, 29, 12), '4', new Date(2028, 1, 29, 12)],
  [new Date(2026, 0, 31, 12), '0', new Date(2026, 0, 31, 12)],
])('bought on %s with %s years', (boughtOn, period, end) => {
  expect(getWarrantyEnd(boughtOn, period)).toEqual(end);
});

// A single day across New Year already counts as "1", the same day as "0", and a missing end as an
// empty period.
test.each([
  ['2026-01-01T12:00:00', '1'],
  ['2025-12-31T12:00:00', '0'],
  [null, ''],
])('a warranty from the end of 2025 until %s counts as "%s" years', (validBefore, period) => {
  expect(getPeriod({ purchasedAt: '2025-12-31T12:00:00', validBefore })).toBe(period);
});

// The stored pair counts as "1", and asking for "1" keeps its odd end at 23:00, although 08:30 and
// 12:00 differ on the first day. Another period or another day of purchase calculates the end
// afresh.
test('an end that was written down differently stays until the term changes', () => {
  const stored = { purchasedAt: '2026-01-01T08:30:00', validBefore: '2027-12-31T23:00:00' };
  const firstDay = new Date(2026, 0, 1, 12);
  const getEnd = (boughtOn: Date, period: string) => getWarrantyEnd(boughtOn, period, stored);
  expect(getEnd(firstDay, getPeriod(stored))).toEqual(new Date(2027, 11, 31, 23));
  expect(getEnd(firstDay, '2')).toEqual(new Date(2028, 0, 1, 12));
  expect(getEnd(new Date(2026, 0, 2, 12), '1')).toEqual(new Date(2027, 0, 2, 12));
});
