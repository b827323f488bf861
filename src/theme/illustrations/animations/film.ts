import type { ReactElement } from 'react';

/** Something that moves in an animation, with the place of its centre when all is over. */
export type Thing = { x: number; y: number; width: number; height: number; drawing: ReactElement };

export type Pose = {
  x: number;
  y: number;
  scale: number;
  scaleX: number;
  turn: number;
  opacity: number;
};

type Move = {
  at: number;
  seconds: number;
  /** Where an entrance begins, or where an exit ends, seen from the resting place. */
  away: Partial<Pose>;
  /** `fall` speeds up, `pop` shoots a little past its goal, `glide` starts and stops softly. */
  pace: 'fall' | 'pop' | 'glide';
};

/** A jump up, or a dip when the height is negative. */
type Hop = { at: number; seconds: number; height: number };

export type Role = { thing: Thing; enters?: Move; leaves?: Move; hops?: Hop[] };

/** An animation on a stage of 350 by 350. Times are in seconds. */
export type Film = { seconds: number; cast: Role[] };

export const STAGE = 350;

const REST: Pose = { x: 0, y: 0, scale: 1, scaleX: 1, turn: 0, opacity: 1 };

function progress({ at, seconds, pace }: Move, time: number) {
  'worklet';
  const t = Math.min(1, Math.max(0, (time - at) / seconds));
  if (pace === 'fall') return t * t;
  if (pace === 'pop') return 1 + 2.7 * (t - 1) ** 3 + 1.7 * (t - 1) ** 2;
  return t * t * (3 - 2 * t);
}

/** How a thing stands at a moment, seen from its resting place. */
export function poseAt({ enters, leaves, hops = [] }: Omit<Role, 'thing'>, time: number): Pose {
  'worklet';
  const isLeaving = leaves !== undefined && time >= leaves.at;
  const move = isLeaving ? leaves : enters;
  const away = { ...REST, ...move?.away };
  const share =
    move === undefined ? 1 : isLeaving ? 1 - progress(move, time) : progress(move, time);
  const between = (from: number, to: number) => from + (to - from) * share;

  let lift = 0;
  for (const { at, seconds, height } of hops)
    if (time > at && time < at + seconds)
      lift += height * Math.sin((Math.PI * (time - at)) / seconds);

  const isWaiting = enters !== undefined && time < enters.at;
  return {
    x: between(away.x, REST.x),
    y: between(away.y, REST.y) - lift,
    scale: between(away.scale, REST.scale),
    scaleX: between(away.scaleX, REST.scaleX),
    turn: between(away.turn, REST.turn),
    opacity: isWaiting ? 0 : between(away.opacity, REST.opacity),
  };
}
