/** @jest-environment node */
import { move, WHOLE, zoomAt } from './zoom';

const FRAME = { width: 400, height: 600 };

/** Where a point of the unmoved picture lies once it is zoomed. */
const locate = (zoom: typeof WHOLE, point: { x: number; y: number }) => ({
  x: 200 + (point.x - 200) * zoom.scale + zoom.x,
  y: 300 + (point.y - 300) * zoom.scale + zoom.y,
});

test('what lies under the fingers stays there', () => {
  const focus = { x: 300, y: 150 };
  // The focus lies 100 right of the middle and 150 above it. Doubling gives x = 100 - 100 * 2 =
  // -100 and y = -150 + 150 * 2 = 150, both within reach.
  const zoom = zoomAt(WHOLE, 2, focus, FRAME);
  expect(locate(zoom, focus)).toEqual(focus);
  expect(zoomAt(zoom, 1 / 2, { x: 10, y: 10 }, FRAME)).toEqual(WHOLE);
});

test('the picture can neither shrink below its frame nor leave it', () => {
  expect(zoomAt(WHOLE, 0.5, { x: 0, y: 0 }, FRAME)).toEqual(WHOLE);
  expect(zoomAt(WHOLE, 9, { x: 0, y: 0 }, FRAME, 2.5).scale).toBe(2.5);
  expect(move(WHOLE, { x: 80, y: -80 }, FRAME)).toEqual(WHOLE);
  // At scale 3 the picture overhangs by (3 - 1) * 400 / 2 = 400 at each side and 600 above and
  // below.
  const corner = move({ scale: 3, x: 0, y: 0 }, { x: 9999, y: -9999 }, FRAME);
  expect(corner).toEqual({ scale: 3, x: 400, y: -600 });
});
