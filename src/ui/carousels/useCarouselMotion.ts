/*
 * Keeps the carousel's position as a fraction counted in slides, not pixels, and lets both the
 * finger and timed glides write it. A pan sets it directly, and letting go hands over to glideTo,
 * as moveTo and moveBy do too. On arrival a glide brings position and target back into the range
 * of slides and then tells React, so `current` stays at the old slide while the movement lasts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import {
  Easing,
  ReduceMotion,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { wrap } from './wrap';

type CarouselMotion = {
  count: number;
  width: number;
  loop: boolean;
  onSlideChange: (progress: number) => void;
  onSnapToItem?: (index: number) => void;
  /** The slide to begin with. */
  initialSlide?: number;
  /** In milliseconds, for moves that no finger has begun. */
  moveDuration?: number;
};

/** Where the slides are, under the finger and by themselves. On the way from the last slide to the first the position counts on. */
export function useCarouselMotion({
  count,
  width,
  loop,
  onSlideChange,
  onSnapToItem,
  initialSlide = 0,
  moveDuration = GLIDING.duration,
}: CarouselMotion) {
  const position = useSharedValue(initialSlide);
  const target = useSharedValue(initialSlide);
  const positionAtStart = useSharedValue(0);
  const dragged = useSharedValue(0);
  const [current, setCurrent] = useState(initialSlide);
  const [isHeld, setIsHeld] = useState(false);

  // With looping, 3 slides and a position of -0.25, this gives 2.75: listeners get a value from 0
  // up to, but not including, the count.
  const progress = useDerivedValue(
    () => (loop ? wrap(position.get(), count) : position.get()),
    [loop, count],
  );
  useAnimatedReaction(
    () => progress.get(),
    (value, previous) => {
      if (value !== previous) scheduleOnRN(onSlideChange, value);
    },
    [onSlideChange],
  );

  const arriveAt = (index: number) => {
    setCurrent(index);
    onSnapToItem?.(index);
  };

  // A looping position may leave the range: with 3 slides, 3 stays 3, so the glide runs on past
  // the last slide instead of back through all of them.
  const limit = (value: number) => {
    'worklet';
    return loop ? value : Math.max(0, Math.min(value, count - 1));
  };

  const glideTo = (slide: number, duration = GLIDING.duration) => {
    'worklet';
    target.set(slide);
    position.set(
      withTiming(slide, { ...GLIDING, duration }, (hasArrived) => {
        // A finger or a newer glide that takes over the position ends this one unfinished.
        // Wrapping then would pull the slides away from whoever moves them now.
        if (!hasArrived) return;
        const index = wrap(slide, count);
        target.set(index);
        position.set(index);
        dragged.set(0);
        scheduleOnRN(arriveAt, index);
      }),
    );
  };

  const pan = usePanGesture({
    enabled: count > 1,
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    // Leaves the page's scrolling to the browser.
    // @ts-expect-error The gesture takes it too, untold.
    touchAction: 'pan-y',
    onActivate() {
      'worklet';
      positionAtStart.set(position.get());
      scheduleOnRN(setIsHeld, true);
    },
    onUpdate({ translationX }) {
      'worklet';
      dragged.set(translationX);
      position.set(limit(positionAtStart.get() - translationX / width));
    },
    onDeactivate({ velocityX }) {
      'worklet';
      const start = Math.round(positionAtStart.get());
      // With a width of 300, a start at 1, a drag to 1.2 and a velocity of -600, the flick adds
      // 600 * 0.2 / 300 = 0.4, and 1.6 rounds to slide 2. However hard the flick, the next line
      // allows one slide either way from the start.
      const aim = Math.round(position.get() - (velocityX * FLICK_SECONDS) / width);
      glideTo(limit(Math.max(start - 1, Math.min(aim, start + 1))));
      scheduleOnRN(setIsHeld, false);
    },
  });

  const moveTo = (slide: number) => {
    const next = limit(slide);
    // Compared with the target, not the position, so that steps made during a glide add up: two
    // quick ones from slide 0 lead to 2.
    if (count > 1 && next !== target.get()) glideTo(next, moveDuration);
  };
  const moveBy = (steps: number) => moveTo(target.get() + steps);

  const stayWithin = useEffectEvent((slides: number) => {
    // When slides have gone, a target past the new last one glides back to it; with none left
    // there is nowhere to go.
    if (slides > 0 && target.get() > slides - 1) glideTo(slides - 1);
  });
  useEffect(() => stayWithin(count), [count]);

  return { position, progress, dragged, current, isHeld, pan, moveTo, moveBy };
}

/** How far ahead a flick is followed. */
const FLICK_SECONDS = 0.2;

const GLIDING = {
  duration: 350,
  easing: Easing.out(Easing.cubic),
  reduceMotion: ReduceMotion.Never,
};
