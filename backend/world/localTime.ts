import { now } from '../control/state.ts';

/** Stores keep the time of Brussels, whatever this machine's own is. */
const PARTS = new Intl.DateTimeFormat('en-CA', {
  timeZone: 'Europe/Brussels',
  hourCycle: 'h23',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
  second: '2-digit',
});

/** "2026-03-02T11:15:30", as a clock in Brussels shows the moment. */
function localText(moment: Date): string {
  const { year, month, day, hour, minute, second } = Object.fromEntries(
    PARTS.formatToParts(moment).map(({ type, value }) => [type, value]),
  );
  return `${year}-${month}-${day}T${hour}:${minute}:${second}`;
}

export const localDay = (moment = now()) => localText(moment).slice(0, 10);

/** The moment at which clocks in Brussels show that time on that day. */
export function atLocal(day: string, time: string): Date {
  const asUtc = Date.parse(`${day}T${time}:00Z`);
  const ahead = Date.parse(`${localText(new Date(asUtc))}Z`) - asUtc;
  return new Date(asUtc - ahead);
}

/** In milliseconds. */
export const DAY = 86_400_000;

/** At half past nine in the morning, so that what is asked again today happened at the same time. */
export const daysAgo = (days: number) => atLocal(addDays(localDay(), -days), '09:30').toISOString();

export function addDays(day: string, days: number): string {
  const moment = new Date(`${day}T12:00:00Z`);
  moment.setUTCDate(moment.getUTCDate() + days);
  return moment.toISOString().slice(0, 10);
}

/** 0 for Sunday, as in `Date`. */
export const weekday = (day: string) => new Date(`${day}T12:00:00Z`).getUTCDay();
