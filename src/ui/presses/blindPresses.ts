import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { UNTIL_SEEN } from './untilSeen';

type Press = (event: GestureResponderEvent) => void;

/** In points, to each side: a finger doesn't hit the same spot twice. */
const REACH = 24;

let last = { x: 0, y: 0, at: -Infinity, control: {} };

/**
 * A press is blind when it hits what has only just come under the finger: the second of a double press, or one more
 * because the answer takes long. It would confirm, delete or close something that the customer hasn't seen yet. So
 * another control at the place of the last press takes the next one there only after a moment.
 */
export function useSeenPress(onPress: Press | null | undefined): Press | undefined {
  const [control] = useState(() => ({ cameAt: Date.now() }));
  if (!onPress) return undefined;
  return (event) => {
    const { pageX: x, pageY: y } = event.nativeEvent;
    const at = Date.now();
    const isNear = Math.abs(x - last.x) < REACH && Math.abs(y - last.y) < REACH;
    const isNew = at - Math.max(last.at, control.cameAt) < UNTIL_SEEN;
    const isBlind = isNear && isNew && last.control !== control;
    last = { x, y, at, control: isBlind ? last.control : control };
    if (!isBlind) onPress(event);
  };
}

/** What the last press has asked for comes in a moment: until then its own control counts as one that has just come. */
export function ignoreSecondPress(): void {
  last = { ...last, control: {} };
}
