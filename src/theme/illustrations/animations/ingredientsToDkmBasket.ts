/*
 * Builds a timeline in seconds whose later cues are all derived from the flight starts. Items and
 * ticks are paired by index, so both arrays must keep the same order and length. The closing badge
 * and the paper wait until the last item has landed.
 */
import type { Film } from './film';
import {
  done,
  ground,
  item1,
  item2,
  item3,
  item4,
  list,
  paper,
  tick1,
  tick2,
  tick3,
  tick4,
} from './things/list';

const FLIGHT = 0.5;
const items = [item1, item2, item3, item4];
const ticks = [tick1, tick2, tick3, tick4];
/**
 * Gives 0.8, 1.14, 1.48 and 1.82; the 0.34 step is shorter than FLIGHT, so neighbouring flights
 * overlap.
 */
const starts = items.map((_, index) => 0.8 + index * 0.34);
/**
 * 1.82 + 0.5 + 0.2 = 2.52, which makes the film 3.32 seconds long.
 */
const end = starts[starts.length - 1]! + FLIGHT + 0.2;

/** Ingredients fly from all sides to their line of the list and are ticked there. */
export const film: Film = {
  seconds: end + 0.8,
  cast: [
    {
      thing: ground,
      enters: { at: 0, seconds: 0.45, away: { scale: 0.6, opacity: 0 }, pace: 'pop' },
    },
    {
      thing: paper,
      enters: { at: end, seconds: 0.6, away: { scale: 0.3, turn: -30 }, pace: 'pop' },
    },
    {
      thing: list,
      enters: { at: 0.2, seconds: 0.5, away: { y: 90, scale: 0.5, turn: -8 }, pace: 'pop' },
    },
    ...items.map((thing, index) => ({
      thing,
      enters: {
        at: starts[index]!,
        seconds: FLIGHT,
        away: {
          x: index % 2 ? 150 : -130,
          y: 40 - index * 30,
          scale: 2.2,
          turn: index % 2 ? 120 : -120,
        },
        pace: 'glide' as const,
      },
      hops: [{ at: starts[index]!, seconds: FLIGHT, height: 70 }],
    })),
    ...ticks.map((thing, index) => ({
      thing,
      enters: {
        at: starts[index]! + FLIGHT,
        seconds: 0.3,
        away: { scale: 0 },
        pace: 'pop' as const,
      },
    })),
    { thing: done, enters: { at: end, seconds: 0.45, away: { scale: 0 }, pace: 'pop' } },
  ],
};
