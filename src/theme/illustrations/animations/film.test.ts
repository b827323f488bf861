/** @jest-environment node */
import { poseAt } from './film';
import { film as dkmBasket } from './ingredientsToDkmBasket';
import { film as pektoBasket } from './ingredientsToPektoBasket';
import { film as dkmList } from './transversalToDkmList';

/**
 * The pose of a thing in its place, with no shift, turn or scaling.
 */
const rest = { x: 0, y: 0, scale: 1, scaleX: 1, turn: 0, opacity: 1 };

test.each([
  ['the shop basket', pektoBasket],
  ['the list', dkmBasket],
  ['the turned list', dkmList],
])('%s ends as its still picture: everything in place', (_name, film) => {
  for (const { thing: _thing, ...moves } of film.cast) {
    const { x, y, scale, scaleX, turn, opacity } = poseAt(moves, film.seconds);
    const end = { x, y, scale, scaleX, turn, opacity };
    // A thing that leaves ends with no width, which hides it; its other values are free.
    if (moves.leaves) expect(end.scaleX).toBeCloseTo(0);
    else
      for (const [key, value] of Object.entries(rest))
        expect(end[key as keyof typeof end]).toBeCloseTo(value);
  }
});

test('a thing is hidden until it enters, then comes from afar', () => {
  // The fall squares its progress: halfway, at 1.5, it has covered 0.25 of the way, so y is -100 +
  // 25 = -75. The opacity is already 1, because away names none.
  const moves = { enters: { at: 1, seconds: 1, away: { y: -100 }, pace: 'fall' } } as const;
  expect(poseAt(moves, 0.9).opacity).toBe(0);
  expect(poseAt(moves, 1.5)).toEqual({ ...rest, y: -75 });
});
