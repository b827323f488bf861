import { type DateInput, parseDate } from '@/app/dates/parseDate';

/** Whole seconds, never below zero. Without a deadline there are none. */
export function getSecondsLeft(deadline: DateInput, now: number): number {
  const end = parseDate(deadline)?.getTime() ?? 0;
  return Math.max(0, Math.floor((end - now) / 1_000));
}

export const toMinutes = (seconds: number) => Math.ceil(seconds / 60);

/** Customers hear of a deadline in its last half hour. */
export const isCountdownShown = (minutes: number) => minutes > 0 && minutes < 30;
