/**
 * Type guards for values of uncertain shape; a list doesn't count as an object, and an object
 * without own enumerable keys counts as empty.
 */
export const isNotNullish = <Value>(value: Value): value is NonNullable<Value> =>
  value !== null && value !== undefined;

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isObjectAndIsNotEmpty = (value: unknown): value is Record<string, unknown> =>
  isObject(value) && Object.keys(value).length > 0;
