/*
 * Fakes a sheet turning over by narrowing one drawing to zero width and then widening another in
 * its place. The items belong to neither sheet and are in the air during the swap, so they seem to
 * change sides. Ticks, badge and paper are timed from their landings.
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
import { otherList } from './things/otherList';

const TURN = 1.3;
const HALF_TURN = 0.26;
const JUMP = 0.75;
const items = [item1, item2, item3, item4];
const ticks = [tick1, tick2, tick3, tick4];
/**
 * Gives 1.2, 1.27, 1.34 and 1.41: all have left before the swap at TURN + HALF_TURN = 1.56, and
 * the first lands at 1.95.
 */
const jumps = items.map((_, index) => TURN - 0.1 + index * 0.07);
/**
 * 1.41 + 0.75 + 0.2 = 2.36, so the film lasts 3.16 seconds.
 */
const end = jumps[jumps.length - 1]! + JUMP + 0.2;
const arrival = { at: 0.2, seconds: 0.5, away: { y: 90, scale: 0.5 }, pace: 'pop' } as const;

/** The sheet turns over and shows another brand's colour; its items jump up and land on the new side. */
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
      thing: otherList,
      enters: arrival,
      leaves: { at: TURN, seconds: HALF_TURN, away: { scaleX: 0, opacity: 1 }, pace: 'fall' },
    },
    {
      thing: list,
      enters: { at: TURN + HALF_TURN, seconds: 0.4, away: { scaleX: 0 }, pace: 'pop' },
    },
    ...items.map((thing, index) => ({
      thing,
      enters: { at: 0.5 + index * 0.08, seconds: 0.35, away: { scale: 0 }, pace: 'pop' as const },
      hops: [{ at: jumps[index]!, seconds: JUMP, height: 64 }],
    })),
    ...ticks.map((thing, index) => ({
      thing,
      enters: { at: jumps[index]! + JUMP, seconds: 0.3, away: { scale: 0 }, pace: 'pop' as const },
    })),
    { thing: done, enters: { at: end, seconds: 0.45, away: { scale: 0 }, pace: 'pop' } },
  ],
};
