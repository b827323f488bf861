/** @jest-environment node */
import { showLanguage } from '@/i18n/engine';
import { addDays, differenceInDays, isSameDay } from './calendarDays';
import { formatAsISODate, formatDate, getDayTranslation } from './formatDate';
import { formatDuration } from './formatDuration';
import { formatNotificationDate } from './formatNotificationDate';
import { formatTime } from './formatTime';
import { isExpired, sortChronologically } from './moments';
import { getUnixTimeStampToIOSString } from './unixTime';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockIs24HourClock = true;
jest.mock('@/platform/deviceLocale', () => ({
  ...jest.requireActual('@/platform/deviceLocale'),
  getDeviceRegion: () => 'FR',
  // Reads the variable at each call, so a test can switch the clock after the modules have loaded.
  uses24HourClock: () => mockIs24HourClock,
}));

/**
 * Without an offset this is local time, so the expected texts hold in whatever time zone the tests
 * run.
 */
const AFTERNOON = '2024-03-05T14:05:00';

// Has to stay ahead of the blocks below: their `beforeAll` shows a language, and after that the
// initial state can't be seen any more.
test('counts as Dutch before any language is shown, on a French device too', () => {
  expect(formatDate(AFTERNOON)).toBe('05 maart 2024');
});

describe.each([
  ['nl', '05 maart 2024', '5 maart 2024', 'dinsdag 5 maart', 'di', 'dinsdag'],
  ['fr', '05 mars 2024', '5 mars 2024', 'mardi 5 mars', 'ma', 'mardi'],
  ['en', 'March 05, 2024', 'March 5, 2024', 'Tuesday 5 March', 'Tu', 'Tuesday'],
] as const)('in %s', (language, plain, spoken, pattern, short, weekday) => {
  beforeAll(() => showLanguage(language));

  test('dates by fields, for screen readers and by pattern', () => {
    expect(formatDate(AFTERNOON)).toBe(plain);
    // For a screen reader the pattern only names the fields. The language decides order and
    // separators, and `MM` becomes the month's name.
    expect(formatDate(AFTERNOON, { format: 'dd/MM/yyyy', accessible: true })).toBe(spoken);
    expect(formatDate(AFTERNOON, { format: 'EEEE d MMMM' })).toBe(pattern);
    expect(formatDate(AFTERNOON, { format: 'EEEEEE' })).toBe(short);
    // The quoted h is literal text, not an hour.
    expect(formatDate(AFTERNOON, { format: "dd/MM/yyyy-HH'h'mm" })).toBe('05/03/2024-14h05');
    expect(getDayTranslation(AFTERNOON)).toBe(weekday);
  });
});

describe('in Dutch', () => {
  beforeAll(() => showLanguage('nl'));
  afterEach(() => jest.useRealTimers());

  // "March 5, 2024" passes `Date.parse` but not `parseISO`. An invalid `Date` passes through
  // `parseDate` and is stopped by `readable`. For `isExpired`, the number 5 is a moment just after
  // the start of 1970, and so long past as well.
  test.each([undefined, null, '', 'soon', 'March 5, 2024', 5 as never, new Date('x')])(
    '%p is no date',
    (value) => {
      expect(formatDate(value)).toBe('');
      expect(formatNotificationDate(value)).toBe('');
      expect(isExpired(value)).toBe(true);
    },
  );

  test('a date without a time is midnight here', () => {
    // `Date.parse` would take a text without a time as midnight UTC; `parseISO` takes local
    // midnight, which is what the customer's calendar needs.
    expect(formatDate('2024-03-05', { format: 'dd/MM/yyyy HH:mm' })).toBe('05/03/2024 00:00');
    expect(formatAsISODate('2024-03-05', '00:00')).toBe('2024-03-05T00:00');
    expect(formatAsISODate('2024-03-05')).toBe('05 maart 2024');
  });

  test('a time read aloud comes with its date', () => {
    // `toLocaleDateString` adds day, month and year by itself when the options ask for no date
    // field, as with hours and minutes alone.
    expect(formatDate(AFTERNOON, { format: 'HH:mm', accessible: true })).toBe('5-3-2024, 14:05');
  });

  test('times follow the clock of the device', () => {
    expect(formatTime(AFTERNOON)).toBe('14:05');
    // Stays off for the tests that follow, which don't call `formatTime`.
    mockIs24HourClock = false;
    expect(formatTime(AFTERNOON)).toBe('2:05 PM');
    expect(formatTime('soon')).toBe('');
  });

  // Whole days decide, while the wording rounds. 26 February 11:00 is 7 days and 23 hours back: 7
  // whole days, so the distance still shows, rounded to 8. At 09:59:59 it is 8 whole days and the
  // date stands alone. A future date gives a negative difference and keeps its distance.
  test.each([
    ['2024-03-02T10:00:00', '3 dagen geleden, 02 maart 2024'],
    ['2024-02-27T09:00:00', '7 dagen geleden, 27 februari 2024'],
    ['2024-02-26T11:00:00', '8 dagen geleden, 26 februari 2024'],
    ['2024-02-26T09:59:59', '26 februari 2024'],
    ['2024-03-07T10:00:00', 'over 2 dagen, 07 maart 2024'],
  ])('a notification of %s', (date, text) => {
    jest.useFakeTimers({ now: new Date('2024-03-05T10:00:00') });
    expect(formatNotificationDate(date)).toBe(text);
  });
});

// 3909 is 1 hour, 5 minutes and 9 seconds. Hours don't wrap at 24 and may take three digits; an
// end before the start counts as zero.
test.each([
  [3909, '01:05:09'],
  [3599, '00:59:59'],
  [24 * 3600, '24:00:00'],
  [100 * 3600 + 1, '100:00:01'],
  [-5, '00:00:00'],
])('%p seconds last %p', (seconds, text) => {
  expect(formatDuration(new Date(0), new Date(seconds * 1000))).toBe(text);
});

// With -120000, something that ends in a minute counts as having ended a minute ago. With 3600000,
// something that ended a minute ago has 59 minutes left.
test.each([
  [-1_000, 0, true],
  [60_000, 0, false],
  [60_000, -120_000, true],
  [-60_000, 3_600_000, false],
])('%p ms from now with an offset of %p', (distance, offset, expected) => {
  expect(isExpired(Date.now() + distance, offset)).toBe(expected);
  expect(isExpired(new Date(Date.now() + distance).toISOString(), offset)).toBe(expected);
});

test('newest first unless asked otherwise', () => {
  const dates = ['2024-01-02', '2024-03-01', '2023-12-31'];
  expect(dates.toSorted(sortChronologically)).toEqual(['2024-03-01', '2024-01-02', '2023-12-31']);
  expect(dates.toSorted((a, b) => sortChronologically(a, b, 'ASC'))[0]).toBe('2023-12-31');
});

test('seconds of a token become a date', () => {
  expect(['0', '1709647500', '', 'x'].map(getUnixTimeStampToIOSString)).toEqual([
    '1970-01-01T00:00:00Z',
    '2024-03-05T14:05:00Z',
    '',
    '',
  ]);
});

test('days of the calendar', () => {
  expect(isSameDay('2024-03-05', AFTERNOON)).toBe(true);
  expect(isSameDay('soon', 'soon')).toBe(false);
  // Thirty days on is 4 April, past the change to summer time in much of Europe, and the hour must
  // not move.
  expect(addDays(AFTERNOON, 30).getHours()).toBe(14);
  // From 5 March 14:05 to midnight of 7 March is 1 day and almost 10 hours; the rest is dropped.
  expect(differenceInDays('2024-03-07', AFTERNOON)).toBe(1);
});
