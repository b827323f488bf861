import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DIMENSIONS } from '@/theme/metrics';
import type { SwipeableAction } from './swipeableOptions';
import { useSwipeable } from './swipeableContext';

type SwipeableSideProps = {
  side: 'left' | 'right';
  action: SwipeableAction<never>;
  /** Told whether the row went to the right, each time it has gone far enough. */
  setSwipeLefttoRightAction?: (isLeftToRight: boolean) => void;
};

const POP = { duration: 100, reduceMotion: ReduceMotion.Never };

/** The coloured ground with a sign that a row uncovers on one side. */
export const SwipeableSide = memo(function SwipeableSide({
  side,
  action: { icon: ActionIcon, backgroundColor, triggerThreshold },
  setSwipeLefttoRightAction,
}: SwipeableSideProps) {
  const { options, isActive, translationX } = useSwipeable();
  const { iconPopScale, onHitStep } = options;
  const direction = side === 'left' ? 1 : -1;
  const color = useSharedValue('transparent');
  const iconScale = useSharedValue(1);

  useAnimatedReaction(
    () => ({ uncovered: translationX.get() * direction, isMoving: isActive.get() }),
    ({ uncovered, isMoving }, previous) => {
      if (uncovered <= 0) {
        color.set('transparent');
        return;
      }
      // A row that has left keeps the colour on its ground until it comes back.
      if (isMoving) color.set(backgroundColor);
      if (uncovered < triggerThreshold || (previous?.uncovered ?? 0) > triggerThreshold) return;
      // At rest exactly on the mark, nothing is crossed.
      if (previous?.uncovered === uncovered) return;
      iconScale.set(withSequence(withTiming(iconPopScale, POP), withTiming(1, POP)));
      if (onHitStep) scheduleOnRN(onHitStep);
      if (setSwipeLefttoRightAction) scheduleOnRN(setSwipeLefttoRightAction, direction > 0);
    },
  );

  const groundStyle = useAnimatedStyle(() => ({ backgroundColor: color.get() }));
  const iconStyle = useAnimatedStyle(() => ({ transform: [{ scale: iconScale.get() }] }));
  return (
    <Animated.View style={[styles.ground, side === 'right' && styles.rightGround, groundStyle]}>
      <Animated.View style={iconStyle}>
        <ActionIcon />
      </Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingHorizontal: DIMENSIONS.spacing.l,
  },
  rightGround: { alignItems: 'flex-end' },
});
