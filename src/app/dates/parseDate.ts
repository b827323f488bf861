import { parseISO } from 'date-fns/parseISO';
import { isValidString } from '../text/isString';

/** A date, or a text as the server sends it: "2024-03-05", "2024-03-05T14:05:00Z". */
export type DateInput = Date | string | null | undefined;

export const isValidISOTimestamp = (text: string) => !Number.isNaN(Date.parse(text));

/** A text without a time is midnight of the customer's own day, not of Greenwich. */
export function parseDate(value: unknown): Date | undefined {
  if (value instanceof Date) return value;
  if (!isValidString(value) || !isValidISOTimestamp(value)) return undefined;
  return readable(parseISO(value));
}

export const readable = (date: Date | undefined) =>
  date && !Number.isNaN(date.getTime()) ? date : undefined;
