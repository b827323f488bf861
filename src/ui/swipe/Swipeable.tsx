import { useImperativeHandle, useMemo, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { SwipeableContext } from './swipeableContext';
import {
  clamp,
  mergeSwipeableOptions,
  type SwipeableAction,
  type SwipeableOptions,
} from './swipeableOptions';
import { SwipeableSide } from './SwipeableSide';
import { useDecidedAction } from './useDecidedAction';
import { useNoPressAfterDrag } from './useNoPressAfterDrag';

export type SwipeableHandle = {
  /** Slides the row out to the right as if it had been swiped, then calls back. */
  leftAction(callback: () => void): void;
  /** Brings the row back at once. */
  reset(): void;
};

export type SwipeableProps = {
  /** Uncovered by a swipe to the right. */
  leftAction?: SwipeableAction<never>;
  /** Uncovered by a swipe to the left. */
  rightAction?: SwipeableAction<never>;
  options?: SwipeableOptions;
  children?: ReactNode;
  ref?: Ref<SwipeableHandle>;
};

/** A row that acts when it is dragged off the screen. Offer the same actions to those who can't drag. */
export function Swipeable({ leftAction, rightAction, options, children, ref }: SwipeableProps) {
  const { width: SCREEN_WIDTH } = useWindowDimensions();
  const merged = useMemo(() => mergeSwipeableOptions(options), [options]);
  const translationX = useSharedValue(0);
  const isActive = useSharedValue(false);
  /** On its way out, or gone: the row can't be touched until it is back. */
  const isLeaving = useSharedValue(false);
  /** Between the touch and the point from which the row follows. */
  const skipped = useSharedValue(0);
  /** Until then nobody can see what lies under the row, and a long list is drawn sooner without it. */
  const [hasMoved, setHasMoved] = useState(false);
  const [isLeftToRight, setIsLeftToRight] = useState(false);
  const { decide, run } = useDecidedAction();

  const spring = { ...merged.animationOptions, reduceMotion: ReduceMotion.Never };
  const slideOut = (direction: number) => {
    'worklet';
    isLeaving.set(true);
    translationX.set(
      withSpring(direction * SCREEN_WIDTH, spring, () => {
        scheduleOnRN(run);
        isActive.set(false);
      }),
    );
  };

  const decideSide = (isLeft: boolean) => {
    const action = isLeft ? leftAction : rightAction;
    if (action) decide(() => action.onAction(action.actionParamObject as never));
  };
  const lowest = rightAction ? -SCREEN_WIDTH : 0;
  const highest = leftAction ? SCREEN_WIDTH : 0;
  const leftThreshold = leftAction?.triggerThreshold;
  const rightThreshold = rightAction?.triggerThreshold;

  const pan = usePanGesture({
    activeOffsetX: merged.activeOffset,
    maxPointers: merged.maxPointers,
    enableTrackpadTwoFingerGesture: true,
    // Leaves scrolling up and down to the browser. The detector has a property for it, but forgets it when drawn again.
    // @ts-expect-error The gesture takes it too, untold.
    touchAction: 'pan-y',
    onBegin({ absoluteX }) {
      'worklet';
      if (isLeaving.get()) return;
      isActive.set(true);
      skipped.set(absoluteX);
      scheduleOnRN(setHasMoved, true);
    },
    onActivate({ absoluteX, translationX: followed }) {
      'worklet';
      skipped.set(absoluteX - skipped.get() - followed);
    },
    onUpdate({ translationX: followed }) {
      'worklet';
      if (!isLeaving.get()) translationX.set(clamp(followed + skipped.get(), lowest, highest));
    },
    onDeactivate({ translationX: followed, canceled }) {
      'worklet';
      if (isLeaving.get()) return;
      const distance = followed + skipped.get();
      const threshold = distance > 0 ? leftThreshold : rightThreshold;
      if (!canceled && threshold !== undefined && Math.abs(distance) >= threshold) {
        scheduleOnRN(decideSide, distance > 0);
        slideOut(Math.sign(distance));
      } else {
        translationX.set(
          withSpring(0, spring, (isBack) => {
            // Otherwise a new finger has caught the row.
            if (isBack) isActive.set(false);
          }),
        );
      }
    },
    onFinalize() {
      'worklet';
      if (translationX.get() === 0) isActive.set(false);
    },
  });

  useImperativeHandle(
    ref,
    () => ({
      leftAction(callback) {
        if (!decide(callback)) return;
        setHasMoved(true);
        isActive.set(true);
        slideOut(1);
      },
      reset() {
        isActive.set(true);
        translationX.set(0);
        isLeaving.set(false);
        isActive.set(false);
      },
    }),
    // oxlint-disable-next-line react/exhaustive-deps -- what it does only changes with the window
    [SCREEN_WIDTH, decide, run],
  );

  const context = useMemo(
    () => ({ options: merged, isActive, translationX }),
    [merged, isActive, translationX],
  );
  const contentStyle = useAnimatedStyle(() => ({
    pointerEvents: isLeaving.get() ? 'none' : 'auto',
    transform: [{ translateX: translationX.get() }],
  }));
  const content = useNoPressAfterDrag(translationX);
  return (
    <SwipeableContext value={context}>
      <View style={styles.row}>
        <View {...HIDDEN_FROM_SCREEN_READERS} style={styles.grounds}>
          {hasMoved && leftAction && (
            <View style={[styles.ground, { zIndex: isLeftToRight ? 0 : -2 }]}>
              <SwipeableSide
                side="left"
                action={leftAction}
                setSwipeLefttoRightAction={setIsLeftToRight}
              />
            </View>
          )}
          {hasMoved && rightAction && (
            <View style={[styles.ground, { zIndex: -2 }]}>
              <SwipeableSide
                side="right"
                action={rightAction}
                setSwipeLefttoRightAction={setIsLeftToRight}
              />
            </View>
          )}
        </View>
        <GestureDetector gesture={pan}>
          <Animated.View ref={content} style={contentStyle}>
            {children}
          </Animated.View>
        </GestureDetector>
      </View>
    </SwipeableContext>
  );
}

const styles = StyleSheet.create({
  /** Browsers would otherwise let the page grow to the side with the row that leaves. */
  row: { overflow: 'hidden' },
  grounds: { ...StyleSheet.absoluteFill, zIndex: -1 },
  ground: StyleSheet.absoluteFill,
});
