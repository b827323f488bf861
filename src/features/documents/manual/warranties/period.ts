import { addYears } from 'date-fns/addYears';
import { string, type StringSchema } from 'yup';
import { parseDate } from '@/app/dates/parseDate';

const LONGEST = 99;

type PeriodMessages = { required: string; typeError: string; max: string };

/** A warranty lasts for whole years. */
export const periodRule = ({ required, typeError, max }: PeriodMessages): StringSchema =>
  string()
    .trim()
    .required(required)
    .matches(/^\d+$/, typeError)
    .test('is not too long', max, (period) => Number(period) <= LONGEST);

/** The last day of a leap year's February has its birthday a day earlier. */
export const getWarrantyEnd = (boughtOn: Date, period: string): Date =>
  addYears(boughtOn, Number(period));

/** Of what was written down earlier, or by another app: as many years as the calendar has turned. */
export function getPeriod(purchasedAt?: string | null, validBefore?: string | null): string {
  const from = parseDate(purchasedAt);
  const until = parseDate(validBefore);
  return from && until ? String(until.getFullYear() - from.getFullYear()) : '';
}
