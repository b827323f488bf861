import { formatDate } from '@/app/dates/formatDate';

export const getToday = () => new Date();

/**
 * A day of the calendar as a moment: noon. At midnight, the day that the server reads in Greenwich's time
 * would be the day before.
 */
export const toNoon = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 12);

/** As a browser's date field writes it, "1990-01-31"; empty without a date. */
export const toDateFieldText = (date: Date | undefined) =>
  formatDate(date, { format: 'yyyy-MM-dd' });

/** Also of the year 26, and an invalid date for a text that isn't whole. */
export function readAnyDay(text: string): Date {
  const [year = NaN, month = NaN, day = NaN] = text.split('-').map(Number);
  const date = new Date(2000, month - 1, day, 12);
  date.setFullYear(year, month - 1, day);
  return date;
}

/** Nothing while the customer is still typing: a year comes one digit at a time. */
export function readDateFieldText(text: string): Date | undefined {
  const [year = 0, month = 0, day = 0] = text.split('-').map(Number);
  return year >= 1000 ? new Date(year, month - 1, day, 12) : undefined;
}
