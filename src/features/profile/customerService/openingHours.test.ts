/*
 * Checks that exactly one day is marked as today, also on a Sunday, which is 0 for getDay() but
 * stands last in this week, and that times lose their seconds.
 */
import { getOpeningHours } from './openingHours';

// Without an offset these moments are read as local time, as getDay() does, so the weekday holds
// in any time zone.
test.each([
  ['2026-12-20T12:00:00', 'Sunday'],
  ['2026-12-21T12:00:00', 'Monday'],
  ['2026-12-26T12:00:00', 'Saturday'],
])('on %s it is %s', (now, today) => {
  const labels = { labelMonday: 'Monday', labelSaturday: 'Saturday', labelSunday: 'Sunday' };
  const days = getOpeningHours(labels, new Date(now));
  expect(days.filter(({ isToday }) => isToday).map(({ dayKey }) => dayKey)).toEqual([today]);
});

test('hours are told without seconds', () => {
  const [monday] = getOpeningHours(
    { startHourMonday: '08:30:00', endHourMonday: '20:00:00' },
    new Date(),
  );
  expect(monday).toMatchObject({ openHour: '08:30', closeHour: '20:00' });
});
