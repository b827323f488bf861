import { addDays } from 'date-fns/addDays';
import { parseDate, type DateInput } from '@/app/dates/parseDate';

/** The offer lasts until the same time on the next day, counted from its first use. */
export const getOfferEnd = (firstUse = new Date()): Date => addDays(firstUse, 1);

/** An end that can't be read counts as none. */
export function hasOfferEnded(end: DateInput, now = new Date()): boolean {
  const date = parseDate(end);
  return date !== undefined && now > date;
}
