import { date, type DateSchema, string, type StringSchema } from 'yup';
import { getToday, toNoon } from '@/ui/forms/calendarDate';
import { readTypedAmount } from '../../typedAmount';

type AmountMessages = { required: string; typeError: string };

export const amountRule = ({ required, typeError }: AmountMessages): StringSchema =>
  string()
    .trim()
    .required(required)
    .test('is an amount', typeError, (amount) => !Number.isNaN(readTypedAmount(amount)));

type DayMessages = { typeError: string; max: string };

/** Whoever types "26" means another year. */
const FIRST_YEAR = 1900;

/** Days are compared: a form's date is noon, which this morning still lies ahead. */
export const purchaseDayRule = ({ typeError, max }: DayMessages): DateSchema =>
  date()
    .typeError(typeError)
    .required(typeError)
    .test('has a whole year', typeError, (day) => day.getFullYear() >= FIRST_YEAR)
    .test('is not in the future', max, (day) => toNoon(day) <= toNoon(getToday()));
