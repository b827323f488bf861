import { renderHook } from '@testing-library/react';
import { showLanguage } from '@/i18n/engine';
import { useOpenStateLabel } from '../placeDetail/OpenState';
import { getTodaysNextHour } from './openingTimes';
import { formatStoreTime, getHourAtStore, onStoreClock } from './storeClock';

jest.mock('@/platform/deviceLocale', () => ({ uses24HourClock: () => true }));

/** Open from 8 to 12 and from 13 to 19, on a winter's day in Belgium. */
const hours = {
  openingHoursList: [
    {
      consolidatedOpeningHours: [
        { openHour: '2026-03-02T08:00:00+01:00', closeHour: '2026-03-02T12:00:00+01:00' },
        { openHour: '2026-03-02T13:00:00+01:00', closeHour: '2026-03-02T19:00:00+01:00' },
        { openHour: '2026-03-02T21:00:00+01:00', closeHour: '2026-03-02T22:00:00+01:00' },
      ],
    },
  ],
} as never;

test.each([
  ['07:00', '08:00', '12:00'],
  ['08:00', '13:00', '12:00'],
  ['12:30', '13:00', '19:00'],
  ['19:30', null, null],
])('at %s the doors next open at %s and close at %s', (time, opens, closes) => {
  const now = new Date(`2026-03-02T${time}:00+01:00`);
  expect(getTodaysNextHour(hours, 'openHour', now)).toBe(opens);
  expect(getTodaysNextHour(hours, 'closeHour', now)).toBe(closes);
});

test.each([
  ['at noon', 'Open, until 19:00', true, true],
  ['at three in the morning', 'Closed', true, false],
  ['while it is rebuilt', 'Temporarily closed', false, true],
])('%s a shop is "%s"', async (_time, said, isActive, isCurrentlyOpen) => {
  await showLanguage('en');
  const state = { isActive, isCurrentlyOpen, openLabel: 'Open', closesAtLabel: 'until 19:00' };
  expect(renderHook(() => useOpenStateLabel(state)).result.current).toBe(said);
});

test('nothing is said of a day without hours', () => {
  expect(getTodaysNextHour(null, 'openHour')).toBeNull();
  expect(getTodaysNextHour({ openingHoursList: [] } as never, 'openHour')).toBeNull();
});

test.each([
  ['2026-03-02T07:30:00.000Z', '2026-03-02T08:30'],
  ['2026-07-01T06:30:00.000Z', '2026-07-01T08:30'],
  // Already tomorrow at the store.
  ['2026-07-01T22:30:00.000Z', '2026-07-02T00:30'],
  ['soon', ''],
])('%s is %s on the clock of the store, wherever the customer is', (moment, clock) => {
  expect(onStoreClock(moment)).toBe(clock);
  expect(formatStoreTime(moment)).toBe(clock.slice(11));
  expect(getHourAtStore(new Date(moment))).toBe(Number(clock.slice(11, 13)));
});
