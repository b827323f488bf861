export const TRACK_WIDTH = 48;

/** The measures of a small scroll bar, from the width of the content and of the window on it. */
export function getScrollBar(contentWidth: number, layoutWidth: number) {
  const isWider = contentWidth > layoutWidth;
  const visibleLength = isWider ? layoutWidth ** 2 / contentWidth : layoutWidth;
  const scale = layoutWidth === 0 ? 1 : TRACK_WIDTH / layoutWidth;
  const travel = Math.max(layoutWidth - visibleLength, 1);
  // A single point of travel is a rounding of the layout, not something to scroll to.
  return { isScrollable: travel !== 1, thumbWidth: visibleLength * scale, travel };
}
