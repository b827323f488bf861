/*
 * Draws a toast at a distance from the bottom edge, or above the keyboard while that is open. The
 * inner part exists only while the toast is visible, so its height, slide and timers start afresh
 * with each showing and are cleaned up when it goes. Its measured height goes to the toast store,
 * where other parts can read how much is covered.
 */
import { memo, useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { haptics } from '@/platform/haptics';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../text/Text';
import { initialToast, type ToastRecord, useToastActions } from './toastStore';
import { useNextTabStop } from './useNextTabStop';

/** The space inside a toast, on every side. */
export const TOAST_PADDING = 2 * Metrics.gridSize;
/**
 * With a keyboard of 300 and a `keyboardOffset` of 20, the toast stands at 280 plus this gap;
 * `offset` plays no part then.
 */
const SPACE_ABOVE_KEYBOARD = 3 * Metrics.gridSize;
/** Until it can be read, in milliseconds. */
const SLIDES_IN = 500;

export type ToastProps = Partial<ToastRecord> & {
  keyboardShown?: boolean;
  keyboardHeight?: number;
};

/** A short message at the bottom of the screen. Used on its own, its owner hides it when `onClose` runs. */
export const Toast = memo(function Toast({ visible = false, ...toast }: ToastProps) {
  return visible && <VisibleToast {...toast} />;
});

/**
 * Without an `onPress` the action simply closes, as `onPress` falls back to `onClose`.
 */
function VisibleToast({
  text = '',
  testID = initialToast.testID,
  variant = 'default',
  actionText,
  onClose,
  onPress = onClose,
  isOffer = false,
  autoClose,
  offset = 0,
  withHapticFeedback = true,
  renderLeftText,
  keyboardShown = false,
  keyboardHeight = 0,
  keyboardOffset = 0,
  onDidAppear,
  style,
}: Omit<ToastProps, 'visible'>) {
  const { styles } = useThemedStyles(themedStyles);
  const [height, setHeight] = useState(0);
  const { setCoveredByToast } = useToastActions();
  // From the bottom: the device may have been turned since the app has started.
  const bottom =
    keyboardShown && keyboardHeight > 0
      ? keyboardHeight + SPACE_ABOVE_KEYBOARD - keyboardOffset
      : offset;
  const slidingIn = useSlideIn(offset);
  // An action that is no offer passes false, which leaves the keyboard alone. For an offer the
  // function itself is the task, so a new `onPress` leads the next Tab here again.
  const action = useNextTabStop(isOffer && onPress);

  useEffect(() => {
    if (withHapticFeedback) (variant === 'error' ? haptics.error : haptics.success)();
  }, [variant, withHapticFeedback]);

  // The height is 0 until the first layout. The cleanup sets it back to 0, or the screen would
  // keep room for a toast that is gone.
  useEffect(() => {
    setCoveredByToast(height);
    return () => setCoveredByToast(0);
  }, [height, setCoveredByToast]);

  // Both 0 and undefined mean no timer. A new `onClose` function starts the time over, so an owner
  // that draws often should pass the same one.
  useEffect(() => {
    if (!autoClose || !onClose) return;
    const timer = setTimeout(onClose, autoClose);
    return () => clearTimeout(timer);
  }, [autoClose, onClose]);

  // Counted from mounting, not from the end of the spring; a toast that leaves earlier never calls
  // it.
  useEffect(() => {
    if (!onDidAppear) return;
    const timer = setTimeout(onDidAppear, SLIDES_IN);
    return () => clearTimeout(timer);
  }, [onDidAppear]);

  return (
    <Animated.View style={[styles.container, { bottom }, slidingIn]}>
      <View
        {...accessibilityProps({
          accessibilityRole: 'alert',
          accessibilityLabel: text,
          accessibilityHint: actionText,
          accessibilityLiveRegion: 'polite',
          ...(Platform.OS === 'ios' && { accessibilityViewIsModal: true }),
        })}
        testID={testID}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.toast, styles[variant], style]}
      >
        {renderLeftText}
        <Text.Body testID="toastBodyText" style={[styles.text, styles.message]}>
          {text}
        </Text.Body>
        {actionText && (
          <Pressable
            ref={action}
            accessibilityRole="button"
            accessibilityLabel={actionText}
            onPress={onPress}
          >
            <Text.Body medium testID="toastActionText" style={[styles.text, styles.action]}>
              {actionText}
            </Text.Body>
          </Pressable>
        )}
      </View>
    </Animated.View>
  );
}

/**
 * Critical damping would be 2 × √(200 × 1), about 28.3. At 23 the toast passes its place very
 * slightly before it rests. It moves even where the device asks for less motion.
 */
const SPRING = { mass: 1, damping: 23, stiffness: 200, reduceMotion: ReduceMotion.Never };

/** From below the bottom edge, once: a toast that replaces another changes in place. */
function useSlideIn(distanceFromEdge: number) {
  // Goes from 1, fully out of sight, to 0, in place. The distance beside it keeps its first value,
  // so a later change of offset moves `bottom` alone.
  const hidden = useSharedValue(1);
  const distance = useSharedValue(distanceFromEdge);
  useEffect(() => hidden.set(withSpring(0, SPRING)), [hidden]);

  // The percentage is of the toast's own height, so no measuring is needed first. A toast 50 high
  // with an offset of 86 starts 136 lower, just past the edge.
  return useAnimatedStyle(() => ({
    transform: [
      { translateY: `${100 * hidden.get()}%` },
      { translateY: distance.get() * hidden.get() },
    ],
  }));
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark, { textSize }) => ({
  container: { position: 'absolute', left: 0, right: 0, zIndex: 99 },
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: TOAST_PADDING,
    // An action that finds no room beside large letters stands below them.
    ...(textSize.isLargeTextUser && { flexWrap: 'wrap', justifyContent: 'flex-end' }),
  },
  default: { backgroundColor: isDark ? colors.colorNeutral200 : colors.colorNeutral800 },
  error: { backgroundColor: colors.errorForeground },
  warning: { backgroundColor: colors.colorWarning500 },
  text: { color: isDark ? colors.colorNeutral900 : colors.colorNeutral000 },
  message: { flex: 1, flexBasis: textSize.isLargeTextUser ? '70%' : 0 },
  action: { flexShrink: 0 },
}));
