import { isValidString } from '../text/isString';

/** For what a customer types into an amount field: "1,5" and "1.5" are both fine. */
export const isValidDecimalNumber = (value: unknown) =>
  isValidString(value) && !Number.isNaN(Number(value.replace(',', '.')));
