/** @jest-environment node */
import { getNumberOfFilters, minimumReceiptDate } from './documentFilter';

// Months count from 0, so 2 is March. Five years before 2025-06-20 lies ahead of the first day and
// gives way to it; 2023 has no 29 February, so that date rolls over to 1 March.
test.each([
  ['2025-06-20', 2021, 2, 1],
  ['2026-03-01', 2021, 2, 1],
  ['2026-06-20', 2021, 5, 20],
  ['2028-02-29', 2023, 2, 1],
])('on %s receipts go back to %i, month %i, day %i', (today, year, month, day) => {
  expect(minimumReceiptDate(new Date(`${today}T15:00`))).toEqual(new Date(year, month, day));
});

// 'Harvel' and 0 count, '' and undefined don't, which makes 2.
test('what is cleared is no filter, an amount of nothing is one', () => {
  const filter = { storeType: 'Harvel', minAmount: '', maxAmount: 0, fromDate: undefined } as const;
  expect(getNumberOfFilters(filter)).toBe(2);
  expect(getNumberOfFilters({})).toBe(0);
});
