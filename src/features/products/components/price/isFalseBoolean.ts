/** A definite "no". An answer that is missing counts as yes. */
export const isFalseBoolean = (value: unknown): value is false => value === false;
