export type DataPoint = { x: string; y: number };

/** Three quarters of the drawing is bars; a bar is never less than nothing. */
export const getBarWidth = (width: number, count: number) =>
  count > 0 ? Math.max(0, (width * 0.75) / count - 2) : 0;

/** A value of zero still shows as a stub, this much of the highest bar. */
const SMALLEST_FRACTION = 0.02;

export const getMinBarHeight = (data: readonly DataPoint[], fraction?: number) =>
  Math.max(0, ...data.map(({ y }) => y)) * (fraction || SMALLEST_FRACTION);

export const getBarFillHeight = (value: number, minimum: number) => Math.max(value, minimum);

/** Of no values it is 0. */
export const getAverage = (values: readonly number[]) =>
  values.length > 0 ? values.reduce((sum, value) => sum + value, 0) / values.length : 0;

export const isFirstCategory = (category: string, data: readonly DataPoint[]) =>
  data.length > 0 && category === data[0]?.x;
