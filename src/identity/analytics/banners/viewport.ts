/*
 * Judges whether enough of a rectangle lies inside the area that Metrics and the margins leave, by
 * multiplying its overlap along each axis.
 */
import { Metrics } from '@/theme/metrics';

export type Rectangle = { x1: number; x2: number; y1: number; y2: number };
type Margins = { top: number; right: number; bottom: number; left: number };

/** The share of a banner that has to be in sight: all of it. */
export const VIEWABILITY_THRESHOLD = 1;

const overlap = (start: number, end: number, from: number, to: number) =>
  Math.max(0, Math.min(end, to) - Math.max(start, from));

export function isMinimumAreaInViewPort({
  rect: { x1, x2, y1, y2 },
  margins,
  viewabilityTreshold,
}: {
  rect: Rectangle;
  margins: Margins;
  viewabilityTreshold: number;
}): boolean {
  const width = x2 - x1;
  const height = y2 - y1;
  const visibleArea =
    overlap(x1, x2, margins.left, Metrics.width - margins.right) *
    overlap(y1, y2, margins.top, Metrics.height - margins.bottom);
  // An empty rectangle needs an area of 0, which nothing in sight would satisfy, so its sides are
  // checked first.
  return width > 0 && height > 0 && visibleArea >= width * height * viewabilityTreshold;
}
