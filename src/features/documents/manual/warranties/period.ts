import { addYears } from 'date-fns/addYears';
import { string, type StringSchema } from 'yup';
import { parseDate } from '@/app/dates/parseDate';
import { toDateFieldText } from '@/ui/forms/calendarDate';

const LONGEST = 99;

type PeriodMessages = { required: string; typeError: string; max: string };

/** A warranty lasts for whole years. */
export const periodRule = ({ required, typeError, max }: PeriodMessages): StringSchema =>
  string()
    .trim()
    .required(required)
    .matches(/^\d+$/, typeError)
    .test('is not too long', max, (period) => Number(period) <= LONGEST);

type Term = { purchasedAt: string | null; validBefore: string | null };

/** Of what was written down earlier, or by another app: as many years as the calendar has turned. */
export function getPeriod({ purchasedAt, validBefore }: Partial<Term> = {}): string {
  const from = parseDate(purchasedAt);
  const until = parseDate(validBefore);
  return from && until ? String(until.getFullYear() - from.getFullYear()) : '';
}

/**
 * The last day of a leap year's February has its birthday a day earlier. A warranty that was written down with another
 * end keeps it for as long as it begins on the same day and lasts for the same years.
 */
export function getWarrantyEnd(boughtOn: Date, period: string, stored?: Term): Date {
  const storedEnd = parseDate(stored?.validBefore);
  const isSameTerm =
    toDateFieldText(boughtOn) === toDateFieldText(parseDate(stored?.purchasedAt)) &&
    Number(period) === Number(getPeriod(stored));
  return storedEnd && isSameTerm ? storedEnd : addYears(boughtOn, Number(period));
}
