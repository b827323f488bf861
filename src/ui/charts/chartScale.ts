import type { DataPoint } from './barGeometry';

export type Padding = { top?: number; bottom?: number; left?: number; right?: number };

export type ChartScale = ReturnType<typeof createChartScale>;

type Frame = {
  dimensions: { width: number; height: number };
  padding: Padding;
  barWidth: number;
  invertAxis: boolean;
};

/** Keeps the outer bars just inside the chart. */
const MARGIN = 0.4;

/** Where things stand in the drawing. The highest value reaches the top. */
export function createChartScale(data: readonly DataPoint[], frame: Frame) {
  const { dimensions, padding, barWidth, invertAxis } = frame;
  const left = padding.left ?? 0;
  const right = dimensions.width - (padding.right ?? 0);
  const top = padding.top ?? 0;
  const bottom = dimensions.height - (padding.bottom ?? 0);

  const highest = Math.max(0, ...data.map(({ y }) => y));
  const inset = barWidth / 2 + MARGIN;
  const distance = data.length > 1 ? (right - left - 2 * inset) / (data.length - 1) : 0;
  const first = data.length > 1 ? left + inset : (left + right) / 2;

  return {
    left,
    right,
    bottom,
    /** The end at which the first category stands. */
    start: invertAxis ? right : left,
    toX: (position: number) =>
      first + distance * (invertAxis ? data.length - 1 - position : position),
    toY: (value: number, height = bottom - top) =>
      highest > 0 ? bottom - (value / highest) * height : bottom,
    height: bottom - top,
  };
}
