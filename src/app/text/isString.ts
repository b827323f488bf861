export const isString = (value: unknown): value is string => typeof value === 'string';

export function isEmptyString(value: unknown): boolean {
  if (!isString(value)) throw new TypeError('isEmptyString only accepts strings');
  return value.length === 0;
}

/** For optional values of any origin. Blanks alone count as valid. */
export const isValidString = (value: unknown): value is string =>
  isString(value) && !isEmptyString(value);
