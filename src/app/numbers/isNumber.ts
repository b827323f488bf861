/** NaN counts too; a text that holds a number doesn't. */
export const isNumber = (value: unknown): value is number => typeof value === 'number';
