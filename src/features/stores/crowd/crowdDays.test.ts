/** @jest-environment node */
import { findOpeningDay, getGraphData } from './crowdDays';

/**
 * The cast lets one small object serve both as a forecast day and as an opening day.
 */
const named = (dayName: string, isToday = false) => ({ dayName, isToday }) as never;

test('each day has its own hours, wherever the forecast begins', () => {
  const hours = [named('monday', true), named('tuesday'), named('wednesday')];
  const fromYesterday = getGraphData({
    commercialName: null,
    data: [named('sunday'), named('monday', true), named('tuesday')],
  });
  // Today is at 1 in the forecast and at 0 in the hours. Sunday leads to 0 + 0 - 1 = -1, outside
  // the list; Tuesday to 0 + 2 - 1 = 1.
  expect(fromYesterday.map((_, day) => findOpeningDay(fromYesterday, day, hours))).toEqual([
    undefined,
    hours[0],
    hours[1],
  ]);
  // No forecast day is marked as today, so the name has to decide.
  const withoutToday = getGraphData({ commercialName: null, data: [named('wednesday')] });
  expect(findOpeningDay(withoutToday, 0, hours)).toBe(hours[2]);
});

test('hours come in order, and one without a forecast is empty', () => {
  const predictedValues = [
    { hour: 9, predictedValue: 40 },
    { hour: 8, predictedValue: null },
  ];
  const [day] = getGraphData({
    commercialName: null,
    data: [{ dayName: 'monday', isToday: true, predictedValues }],
  } as never);
  expect(day?.data).toEqual([
    { x: '8', y: 0 },
    { x: '9', y: 40 },
  ]);
});
