/*
 * Runs `findChoice` through a table of taps and reservations against two fixed days. The cases pin
 * down the precedence: a pressed day that still exists, then the reserved day, then the first one.
 */
import type { HandoverWindow, TimeSlot } from './chosenWindow';
import { findChoice, type Tap } from './findChoice';

const slot = (start: string, end: string, available = true) =>
  ({ start, end, available }) as TimeSlot;
/**
 * The 12:00 slot on 5 March is full. It stays chosen when it is the customer's own reservation,
 * but not when it was merely pressed.
 */
const WINDOWS = [
  { date: '2026-03-05', timeSlots: [slot('10:00', '12:00'), slot('12:00', '14:00', false)] },
  { date: '2026-03-06', timeSlots: [slot('10:00', '12:00')] },
] as HandoverWindow[];

/**
 * The end follows from the start because `findSlot` compares both: 10:00 ends at 12:00, another
 * start at 14:00.
 */
const reserve = (timeSlotDate: string, timeSlotStart = '10:00') => ({
  timeSlotDate,
  timeSlotStart,
  timeSlotEnd: timeSlotStart === '10:00' ? '12:00' : '14:00',
});

/**
 * Title, reservation, tap, expected date and expected start, where undefined means that no slot is
 * chosen.
 */
type Case = [
  string,
  ReturnType<typeof reserve> | null,
  Tap | undefined,
  string,
  string | undefined,
];

test.each<Case>([
  ['the first day for a new basket', null, undefined, '2026-03-05', undefined],
  ['what is reserved', reserve('2026-03-06'), undefined, '2026-03-06', '10:00'],
  [
    'what is reserved, though it is full for others',
    reserve('2026-03-05', '12:00'),
    undefined,
    '2026-03-05',
    '12:00',
  ],
  [
    'the first day when the reserved one is gone',
    reserve('2026-03-01'),
    undefined,
    '2026-03-05',
    undefined,
  ],
  [
    'no time after another day was pressed',
    reserve('2026-03-05'),
    { date: '2026-03-06' },
    '2026-03-06',
    undefined,
  ],
  [
    'no time that has sold out since it was pressed',
    null,
    { date: '2026-03-05', start: '12:00', end: '14:00' },
    '2026-03-05',
    undefined,
  ],
  [
    'what is reserved when the pressed day is gone',
    reserve('2026-03-06'),
    { date: '2026-03-01', start: '10:00', end: '12:00' },
    '2026-03-06',
    '10:00',
  ],
])('%s', (_name, reserved, tap, date, start) => {
  const choice = findChoice(WINDOWS, reserved, tap);
  expect([choice.window?.date, choice.slot?.start]).toEqual([date, start]);
});
