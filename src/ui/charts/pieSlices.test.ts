/** @jest-environment node */
import { limitToNumSlices, placeLabels, toArcs } from './pieSlices';

const rows = (...amounts: number[]) =>
  amounts.map((amount) => ({ amount, icon: 'CategorySoda' as const, description: `${amount}` }));

const OTHER = 'FunctionalOther';

// An amount in brackets is the rest. In the first case seven amounts exceed five slices, so the
// four largest stay and 8 + 5 + 2 become [15]. In the fifth, 0.4 and one 0.2 survive the count but
// fall below 0.5% of 100, and join the other two: [1].
test.each([
  ['folds by count', [2, 40, 15, 20, 10, 5, 8], [40, 20, 15, 10, [15]]],
  ['folds what is too small', [0.3, 99.7], [99.7, [0.3]]],
  ['keeps what is just large enough', [0.5, 99.5], [99.5, 0.5]],
  ['folds five of five for their size alone', [50, 30, 19.8, 0.1, 0.1], [50, 30, 19.8, [0.2]]],
  ['joins both kinds of rest', [90, 9, 0.2, 0.2, 0.2, 0.4], [90, 9, [1]]],
  ['has no slice for nothing', [5, 0, 0, 0, 0, 0], [5]],
  ['has no slice for money that came back', [-89.95, 11.24], [11.24]],
  ['is empty when nothing was spent', [-5, 0], []],
])('%s', (_, amounts, expected) => {
  const slices = limitToNumSlices(rows(...amounts), { maxSlices: 5, minSlicePercent: 0.5 });
  expect(slices.map(({ amount, icon }) => (icon === OTHER ? [amount] : amount))).toEqual(expected);
});

test('the slices fill the circle', () => {
  expect(toArcs(rows(3, 1))).toEqual([
    { start: 0, end: 0.75 },
    { start: 0.75, end: 1 },
  ]);
});

// The middles of 94, 3 and 3 are 0.47, 0.955 and 0.985; the last two lack 0.02 and move apart by
// 0.01 each.
test.each([
  ['in the middle of large slices', [1, 1], [0.25, 0.75]],
  ['around the top, between small ones', [94, 3, 3], [0.45, 0.92, 1.0]],
  ['beside a small first one', [1, 99], [-0.0, 0.51]],
])('labels stand apart: %s', (_, amounts, expected) => {
  const places = placeLabels(toArcs(rows(...amounts)), 0.05);
  // One digit allows an error of just under 0.05; the exact demand is the distance below.
  places.forEach((place, index) => expect(place).toBeCloseTo(expected[index]!, 1));
  // The first label again, one turn later, so that the last is also compared with it across the
  // top.
  const around = [...places, places[0]! + 1];
  places.forEach((place, index) =>
    expect(around[index + 1]! - place).toBeGreaterThanOrEqual(0.0499),
  );
});
