import type { Place } from './place';
import { formatStoreTime } from './storeClock';

export type OpeningHours = NonNullable<Place['placeOpeningHours']>;
export type OpeningDay = NonNullable<OpeningHours['openingHoursList']>[number];

/** When a place next closes or opens today, as text. Days have two periods at most. */
export function getTodaysNextHour(
  hours: OpeningHours | null | undefined,
  field: 'openHour' | 'closeHour',
  now = new Date(),
): string | null {
  const periods = hours?.openingHoursList?.[0]?.consolidatedOpeningHours?.slice(0, 2) ?? [];
  const next = periods
    .map((period) => period[field])
    .find((hour) => hour && now.getTime() < Date.parse(hour));
  return next ? formatStoreTime(next) : null;
}

/** For a place that isn't open: closed for today, or for longer. */
export const getCloseLabel = (
  isActive: boolean,
  isCurrentlyOpen: boolean,
  closed: string,
  temporarilyClosed: string,
) => (isActive && !isCurrentlyOpen ? closed : temporarilyClosed);
