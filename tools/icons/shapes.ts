/** The outlines behind the marks, each about 20 high on the grid of 24. */
type Point = [number, number];

/** A polygon whose corners are softened by `radius`. */
export function softPolygon(points: Point[], radius: number) {
  // Replaces the corner with a quadratic curve that starts `radius` before the point, ends
  // `radius` after it and uses the point itself as its control. Both neighbours wrap round, by
  // `at(-1)` for the first point and by the modulo for the last.
  const corner = (index: number) => {
    const point = points[index]!;
    const before = towards(point, points.at(index - 1)!, radius);
    const after = towards(point, points[(index + 1) % points.length]!, radius);
    return `${index === 0 ? 'M' : 'L'}${before.join(' ')}Q${point.join(' ')} ${after.join(' ')}`;
  };
  return `${points.map((_, index) => corner(index)).join('')}Z`;
}

/**
 * Walks `distance` from the first point towards the second. From [12, 1.5] towards [21.5, 8.5] the
 * edge is 11.80 long, so a distance of 2 gives 13.61 and 2.69. Nothing caps the share: an edge
 * shorter than twice the radius makes its two curves overlap, and two equal points divide by zero.
 */
const towards = ([x, y]: Point, [toX, toY]: Point, distance: number) => {
  const share = distance / Math.hypot(toX - x, toY - y);
  return [x + (toX - x) * share, y + (toY - y) * share].map((value) => value.toFixed(2));
};

const around = (count: number, radius: (index: number) => number, turn = 0) =>
  Array.from({ length: count }, (_, index): Point => {
    // Index 0 stands at the top and the rest follow clockwise: four points at radius 12 are [12,
    // 0], [24, 12], [12, 24] and [0, 12].
    const angle = (index / count) * 2 * Math.PI + turn;
    return [12 + radius(index) * Math.sin(angle), 12 - radius(index) * Math.cos(angle)];
  });

/**
 * `softPolygon` runs while this object is built, so the constants `towards` and `around` have to
 * stand above it.
 */
export const shapes = {
  disc: 'M12 2a10 10 0 1 1 0 20a10 10 0 0 1 0-20Z',
  tile: 'M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5Z',
  leaf: 'M4.5 2.5h8a9 9 0 0 1 9 9v8a2 2 0 0 1-2 2h-8a9 9 0 0 1-9-9v-8a2 2 0 0 1 2-2Z',
  drop: 'M12 1.5c5 4.5 8.5 8 8.5 12.5a8.5 8.5 0 0 1-17 0c0-4.5 3.5-8 8.5-12.5Z',
  heart: 'M12 21.5C5.5 17 2 13.3 2 9a5.6 5.6 0 0 1 10-3.4A5.6 5.6 0 0 1 22 9c0 4.3-3.5 8-10 12.5Z',
  shield:
    'M5.5 3h13A1.5 1.5 0 0 1 20 4.5v7c0 5-3 8.3-8 10.5c-5-2.2-8-5.5-8-10.5v-7A1.5 1.5 0 0 1 5.5 3Z',
  bag: 'M4.5 8h3V6.5a4.5 4.5 0 0 1 9 0V8h3a1.5 1.5 0 0 1 1.5 1.65l-1.05 10.55a2 2 0 0 1-2 1.8H6.05a2 2 0 0 1-2-1.8L3 9.65A1.5 1.5 0 0 1 4.5 8ZM9.3 8h5.4V6.5a2.7 2.7 0 0 0-5.4 0Z',
  tag: 'M4.5 2.5h7.7a2 2 0 0 1 1.4.6l7.8 7.8a2 2 0 0 1 0 2.8l-7.7 7.7a2 2 0 0 1-2.8 0L3.1 13.6a2 2 0 0 1-.6-1.4V4.5a2 2 0 0 1 2-2ZM6.8 5.4a1.4 1.4 0 1 0 0 2.8a1.4 1.4 0 0 0 0-2.8Z',
  house: softPolygon(
    [
      [12, 1.5],
      [21.5, 8.5],
      [21.5, 22],
      [2.5, 22],
      [2.5, 8.5],
    ],
    2,
  ),
  hexagon: softPolygon(
    around(6, () => 11),
    2.5,
  ),
  diamond: softPolygon(
    around(4, () => 12),
    3,
  ),
  cross: softPolygon(
    [
      [8, 2],
      [16, 2],
      [16, 8],
      [22, 8],
      [22, 16],
      [16, 16],
      [16, 22],
      [8, 22],
      [8, 16],
      [2, 16],
      [2, 8],
      [8, 8],
    ],
    1.5,
  ),
  burst: softPolygon(
    around(20, (index) => (index % 2 ? 8.8 : 11.2)),
    1.2,
  ),
} as const;
