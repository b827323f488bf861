import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** `default` is the snap point, where there is one. */
export type SheetPosition = 'default' | 'top';

/**
 *     closed ──open──▶ opening ──arrives──▶ open
 *       ▲                ▲ │                 │
 *       │            open│ │close            │close
 *       │                │ ▼                 │
 *       └───arrives──── closing ◀────────────┘
 */
type Phase = 'closed' | 'opening' | 'open' | 'closing';

const DURATION = 300;
/** Below any screen, until the sheet has been measured. */
const OUT_OF_SIGHT = 10_000;

type MotionOptions = {
  snapPoint?: number;
  onOpened?: () => void;
  onClose?: () => void;
  onClosed?: () => void;
};

export type SheetMotion = ReturnType<typeof useSheetMotion>;

/** Where the sheet is and how it gets from place to place. All distances are measured down from its highest place. */
export function useSheetMotion(options: MotionOptions) {
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });

  const [phase, setPhase] = useState<Phase>('closed');
  const current = useRef<Phase>('closed');
  const target = useRef<SheetPosition>('default');
  const offset = useSharedValue(OUT_OF_SIGHT);
  /** 0 until the sheet has been measured. */
  const height = useSharedValue(0);

  const enter = useCallback((next: Phase) => {
    current.current = next;
    setPhase(next);
  }, []);
  const isUp = useCallback(() => current.current === 'opening' || current.current === 'open', []);

  const slideTo = useCallback(
    (distance: number, duration: number, onArrival: () => void) =>
      offset.set(
        withTiming(
          distance,
          { duration, easing: Easing.out(Easing.cubic), reduceMotion: ReduceMotion.Never },
          (isFinished) => {
            'worklet';
            if (isFinished) scheduleOnRN(onArrival);
          },
        ),
      ),
    [offset],
  );

  /** Where the sheet rests at its target. */
  const getRestingPlace = useCallback(() => {
    const { snapPoint } = latest.current;
    const isLowered = target.current === 'default' && snapPoint !== undefined;
    return isLowered ? Math.max(0, height.get() - snapPoint) : 0;
  }, [height]);

  const finishOpening = useCallback(() => {
    if (current.current !== 'opening') return;
    enter('open');
    latest.current.onOpened?.();
  }, [enter]);

  const slideIn = useCallback(
    () => slideTo(getRestingPlace(), DURATION, finishOpening),
    [finishOpening, getRestingPlace, slideTo],
  );

  const open = useCallback(
    (position: SheetPosition = 'default') => {
      target.current = position;
      if (!isUp()) enter('opening');
      if (height.get() > 0) slideIn();
    },
    [enter, height, isUp, slideIn],
  );

  const finishClosing = useCallback(() => {
    // Opened again just as it had slid out.
    if (current.current !== 'closing') return;
    enter('closed');
    latest.current.onClosed?.();
  }, [enter]);

  const slideOut = useCallback(
    (duration = DURATION) => {
      if (height.get() === 0) finishClosing();
      else slideTo(height.get(), duration, finishClosing);
    },
    [finishClosing, height, slideTo],
  );

  const close = useCallback(
    (duration?: number) => {
      if (!isUp()) return;
      enter('closing');
      latest.current.onClose?.();
      slideOut(duration);
    },
    [enter, isUp, slideOut],
  );

  // Not before it has left the screen: opened again until then, it stays there and isn't measured anew.
  useLayoutEffect(() => {
    if (phase !== 'closed') return;
    height.set(0);
    offset.set(OUT_OF_SIGHT);
  }, [height, offset, phase]);

  /** The sheet slides in as soon as its height is known, and keeps its place when its content changes. */
  const measure = useCallback(
    (measured: number) => {
      if (current.current === 'closed') return;
      const isFirst = height.get() === 0;
      height.set(measured);
      if (!isUp() || measured === 0) return;
      if (isFirst) offset.set(measured);
      const isLowered = target.current === 'default' && latest.current.snapPoint !== undefined;
      if (isFirst || isLowered) slideIn();
    },
    [height, isUp, offset, slideIn],
  );

  /** The finger lets go: the sheet goes on at its speed to the stop that it would have reached. */
  const release = useCallback(
    (velocity: number) => {
      // Told to close while the finger held it.
      if (current.current === 'closing') slideOut();
      if (!isUp()) return;
      const from = offset.get();
      const { snapPoint } = latest.current;
      const stops = [0, height.get()];
      if (snapPoint !== undefined) stops.push(Math.max(0, height.get() - snapPoint));
      const aim = from + velocity * LOOK_AHEAD;
      const stop = stops.reduce((best, other) =>
        Math.abs(other - aim) < Math.abs(best - aim) ? other : best,
      );
      const duration = getGlideDuration(Math.abs(stop - from), Math.abs(velocity));
      if (stop === height.get()) return close(duration);
      target.current = stop === 0 ? 'top' : 'default';
      slideTo(stop, duration, finishOpening);
    },
    [close, finishOpening, height, isUp, offset, slideOut, slideTo],
  );

  return useMemo(
    () => ({ phase, offset, height, open, close, measure, release }),
    [phase, offset, height, open, close, measure, release],
  );
}

/** In seconds. */
const LOOK_AHEAD = 0.2;

/** The curve starts three times as fast as it goes on average: so the sheet leaves the finger without a jerk. */
function getGlideDuration(distance: number, velocity: number): number {
  const duration = velocity === 0 ? DURATION : (3 * distance * 1000) / velocity;
  return Math.min(DURATION, Math.max(120, duration));
}
