import { formatTime } from '@/app/dates/formatTime';

/** Stores open by their own clock, wherever the customer is. */
const CLOCK = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/Brussels',
  hourCycle: 'h23',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
});

/** "2026-03-02T08:00": what the clock at the store shows, without a time zone. Empty when unreadable. */
export function onStoreClock(moment: string | Date): string {
  const date = new Date(moment);
  if (Number.isNaN(date.getTime())) return '';
  const parts = Object.fromEntries(
    CLOCK.formatToParts(date).map(({ type, value }) => [type, value]),
  );
  return `${parts.year}-${parts.month}-${parts.day}T${parts.hour}:${parts.minute}`;
}

/** "08:00" or "8:00 AM", as the customer's device writes times. */
export const formatStoreTime = (moment?: string | null) =>
  moment ? formatTime(onStoreClock(moment)) : '';

export const getHourAtStore = (now = new Date()) => Number(onStoreClock(now).slice(11, 13));
