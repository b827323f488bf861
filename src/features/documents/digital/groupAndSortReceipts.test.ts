/** @jest-environment node */
import { getLocale } from '@/app/language/languageInfo';
import { groupAndSortReceipts } from './groupAndSortReceipts';

/**
 * Fixes the current year at 2026, so the expected titles don't depend on the day that the test
 * runs: January goes without its year, December 2025 with it.
 */
const NOW = new Date('2026-02-10T12:00:00');

// The two receipts of the same moment must keep the order they came in. The ones at 23:30 on the
// last day of a month would land in the next month if their time were shifted.
test('months come newest first, those of other years with their year', () => {
  const receipts = [
    { id: 'old', receiptDate: '2024-12-24T10:00:00' },
    { id: 'unreadable', receiptDate: 'soon' },
    { id: 'first of two', receiptDate: '2026-01-05T10:00:00' },
    { id: 'second of two', receiptDate: '2026-01-05T10:00:00' },
    { id: 'december', receiptDate: '2025-12-31T23:30:00' },
    { id: 'newest', receiptDate: '2026-01-31T23:30:00' },
  ];
  const titlesAndIds = (language: string) =>
    groupAndSortReceipts(receipts, getLocale(language), NOW).map(({ title, data }) => [
      title,
      ...data.map(({ id }) => id),
    ]);
  expect(titlesAndIds('fr')).toEqual([
    ['janvier', 'newest', 'first of two', 'second of two'],
    ['décembre 2025', 'december'],
    ['décembre 2024', 'old'],
    ['', 'unreadable'],
  ]);
  expect(titlesAndIds('en')[0]?.[0]).toBe('January');
  expect(groupAndSortReceipts([], getLocale('nl'), NOW)).toEqual([]);
});
