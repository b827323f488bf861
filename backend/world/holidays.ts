import { localDay } from './localTime.ts';

/** The whole month, four months back: nobody bought anything here. */
export function isInHolidays(moment: string): boolean {
  const today = new Date(localDay());
  const month = new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - 4, 1));
  return localDay(new Date(moment)).startsWith(month.toISOString().slice(0, 7));
}
