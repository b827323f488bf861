/*
 * Writes a date as a timestamp with seconds and UTC offset, or gives `undefined` when `parseDate`
 * finds no date.
 */
import { format } from 'date-fns/format';
import { type DateInput, parseDate } from '@/app/dates/parseDate';

/** "2024-03-05T14:30:00+01:00", the same in every language. */
export function formatAnalyticsDateTimeFormat(value: DateInput): string | undefined {
  const date = parseDate(value);
  // `XXX` writes an offset of zero as `Z`.
  return date && format(date, "yyyy-MM-dd'T'HH:mm:ssXXX");
}
