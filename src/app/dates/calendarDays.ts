import { addDays as addDaysToDate } from 'date-fns/addDays';
import { differenceInDays as differenceInDaysOfDates } from 'date-fns/differenceInDays';
import { isSameDay as areDatesOnSameDay } from 'date-fns/isSameDay';
import { parseDate, type DateInput } from './parseDate';

/** An unreadable input gives an invalid date, which equals no other. */
const toDate = (value: DateInput) => parseDate(value) ?? new Date(Number.NaN);

/** The same day on the customer's calendar. */
export const isSameDay = (first: DateInput, second: DateInput) =>
  areDatesOnSameDay(toDate(first), toDate(second));

/** Keeps the time on the clock, also over a change to summer time. */
export const addDays = (value: DateInput, days: number) => addDaysToDate(toDate(value), days);

/** Whole days from the earlier to the later one, the rest dropped; negative when they are swapped. */
export const differenceInDays = (later: DateInput, earlier: DateInput) =>
  differenceInDaysOfDates(toDate(later), toDate(earlier));
