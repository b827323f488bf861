/** @jest-environment node */
import { getScrollBar } from './scrollBar';

// After the name come content width, layout width and the two results. For 750 in 375: 375 * 375 /
// 750 = 187.5, times 48 / 375 is 24.
test.each([
  ['before anything is measured', 1, 0, false, 0],
  ['content narrower than the view', 300, 375, false, 48],
  ['content wider by a rounding', 375.9, 375, false, expect.closeTo(47.9, 1)],
  ['content twice as wide', 750, 375, true, 24],
])('%s', (_, contentWidth, layoutWidth, isScrollable, thumbWidth) => {
  expect(getScrollBar(contentWidth, layoutWidth)).toMatchObject({ isScrollable, thumbWidth });
});
