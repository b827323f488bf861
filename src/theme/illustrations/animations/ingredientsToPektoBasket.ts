/*
 * Derives the whole timeline from the moments at which groceries land. Those landings drive the
 * basket's dips, and each grocery takes only the dips from its own landing onwards, so it moves
 * with the basket once inside. The cast puts the groceries between the two basket halves.
 */
import type { Film } from './film';
import {
  basketBack,
  basketFront,
  done,
  grocery1,
  grocery2,
  grocery3,
  grocery4,
  grocery5,
  ground,
  paper,
} from './things/basket';

const FIRST_FALL = 0.75;
const BETWEEN_FALLS = 0.3;
const FALL = 0.45;

const groceries = [grocery1, grocery2, grocery3, grocery4, grocery5];
/**
 * Gives 1.2, 1.5, 1.8, 2.1 and 2.4; a fall starts FALL earlier.
 */
const landings = groceries.map((_, index) => FIRST_FALL + index * BETWEEN_FALLS + FALL);
/** The basket gives a little whenever something lands in it. */
const dips = landings.map((at) => ({ at, seconds: 0.22, height: -5 }));
const end = landings[landings.length - 1]!;
/**
 * Shared by both halves so they arrive as one; it ends at 0.7, just before FIRST_FALL.
 */
const basketEntrance = { at: 0.2, seconds: 0.5, away: { y: 60, scale: 0.4 }, pace: 'pop' } as const;

/** Groceries fall into the shop's basket, one after the other. */
export const film: Film = {
  seconds: end + 1,
  cast: [
    {
      thing: ground,
      enters: { at: 0, seconds: 0.45, away: { scale: 0.6, opacity: 0 }, pace: 'pop' },
    },
    {
      thing: paper,
      enters: { at: end + 0.25, seconds: 0.6, away: { scale: 0.3, turn: -30 }, pace: 'pop' },
    },
    { thing: basketBack, enters: basketEntrance, hops: dips },
    ...groceries.map((thing, index) => ({
      thing,
      enters: {
        at: landings[index]! - FALL,
        seconds: FALL,
        away: { x: (index - 2) * 14, y: -230, turn: index % 2 ? 80 : -80 },
        pace: 'fall' as const,
      },
      hops: dips.slice(index),
    })),
    { thing: basketFront, enters: basketEntrance, hops: dips },
    { thing: done, enters: { at: end + 0.25, seconds: 0.45, away: { scale: 0 }, pace: 'pop' } },
  ],
};
