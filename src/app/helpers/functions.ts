export const isFunction = (value: unknown): value is (...values: never[]) => unknown =>
  typeof value === 'function';

/** The default of optional callbacks. */
export const noop = (): null => null;
