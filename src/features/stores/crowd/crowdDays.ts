/*
 * Turns the server's forecast into days with bars, and finds the opening hours of one of these
 * days. A selected position counts in the list from `getGraphData`, so `findOpeningDay` needs that
 * same list.
 */
import type { GetPlaceCrowdIndicatorQuery } from '@/api/schema';
import type { OpeningDay } from '../domain/openingTimes';

type Forecast = NonNullable<GetPlaceCrowdIndicatorQuery['placeCrowdIndicator']>;

export type CrowdDay = {
  dayName: string | null;
  isToday: boolean;
  /** One bar for each hour. */
  data: { x: string; y: number }[];
};

/**
 * Entries without a numeric hour are dropped. Sorting comes before hours become text, where '10'
 * would stand before '9'.
 */
export const getGraphData = (forecast?: Forecast | null): CrowdDay[] =>
  (forecast?.data ?? []).map(({ dayName, isToday, predictedValues }) => ({
    dayName,
    isToday: Boolean(isToday),
    data: (predictedValues ?? [])
      .flatMap(({ hour, predictedValue }) =>
        typeof hour === 'number' ? [{ hour, y: predictedValue ?? 0 }] : [],
      )
      .toSorted((one, other) => one.hour - other.hour)
      .map(({ hour, y }) => ({ x: String(hour), y })),
  }));

export const getSelectedDayGraphData = (day?: CrowdDay) => day?.data ?? [];

/** The forecast may begin on another day than the opening hours: both are counted from today. */
export function findOpeningDay(
  days: readonly CrowdDay[],
  selected: number,
  hours: readonly OpeningDay[] = [],
): OpeningDay | undefined {
  const today = days.findIndex(({ isToday }) => isToday);
  const todaysHours = hours.findIndex(({ isToday }) => isToday);
  // With today at 1 in the forecast and 0 in the hours, position 2 leads to 0 + 2 - 1 = 1.
  if (today >= 0 && todaysHours >= 0) return hours[todaysHours + selected - today];
  return hours.find(({ dayName }) => dayName === days[selected]?.dayName);
}
