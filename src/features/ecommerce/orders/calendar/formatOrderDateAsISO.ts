import { parseDate } from '@/app/dates/parseDate';

/** A day and, if given, a time of the customer's own clock. */
export const formatOrderDateAsISO = (
  date: string | null | undefined,
  time?: string | null,
): string | undefined => parseDate(time ? `${date}T${time}` : date)?.toISOString();
