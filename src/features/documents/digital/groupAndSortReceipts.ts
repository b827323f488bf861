/*
 * Sorts the receipts first and then groups them by the title of their month. A Map keeps its keys
 * in the order of insertion, so the sections follow the sorted receipts and need no sorting of
 * their own.
 */
import { format } from 'date-fns/format';
import { isSameYear } from 'date-fns/isSameYear';
import type { Locale } from 'date-fns';
import { sortChronologically } from '@/app/dates/moments';
import { parseDate } from '@/app/dates/parseDate';

export type DocumentSection<Document> = { title: string; data: Document[] };

/** By month, the newest first. What has no readable date comes last, without a title. */
export function groupAndSortReceipts<Receipt extends { receiptDate?: string | null }>(
  receipts: readonly Receipt[],
  locale: Locale,
  now = new Date(),
): DocumentSection<Receipt>[] {
  const sorted = receipts.toSorted((a, b) => sortChronologically(a.receiptDate, b.receiptDate));
  // The year in the title also keeps months apart: January 2026 and January 2025 would otherwise
  // share one section.
  const months = Map.groupBy(sorted, ({ receiptDate }) => {
    const date = parseDate(receiptDate);
    return date ? format(date, isSameYear(date, now) ? 'MMMM' : 'MMMM yyyy', { locale }) : '';
  });
  return Array.from(months, ([title, data]) => ({ title, data }));
}
