/*
 * Places a button in a corner on the right and animates it in two independent ways. `useExpansion`
 * turns `expanded` and the measured label into a size for the frame and an opacity for the text;
 * `useLiftAboveToast` turns the height covered by a toast into an upward shift. Both styles sit on
 * the same frame, which the pressable part fills. The label is laid out even while the button is
 * small, because its measured size must be known before the frame can grow to it.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { DIMENSIONS } from '@/theme/metrics';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { getWordsOn } from '@/theme/wordsOn';
import { PressableArea } from '../buttons/PressableArea';
import { Text } from '../text/Text';
import { useCoveredByToast } from '../toasts/toastStore';

export type FloatingActionButtonProps = {
  iconSource?: IconSource;
  text?: string;
  /** Shows the text beside the icon. */
  expanded?: boolean;
  onPress?: () => void;
  animationDuration?: number;
  accessibilityHint?: string;
  position?: 'bottom' | 'top';
  shadow?: boolean;
  disabled?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

const { metrics, spacing } = DIMENSIONS;
/**
 * Also the width of the shrunken button and of the icon's box, which makes the small button a
 * square with the icon in its middle.
 */
const HEIGHT = 6.5 * metrics.gridSize;

/** Floats over a screen's corner. It shrinks to its icon when the customer wants to see the screen. */
export function FloatingActionButton({
  iconSource,
  text = '',
  expanded = false,
  onPress,
  animationDuration = 200,
  accessibilityHint,
  position = 'bottom',
  shadow = false,
  disabled = false,
  testID,
  style,
}: FloatingActionButtonProps) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { colorNeutral100, colorNeutral500 } = theme.colors;
  // In the dark the icon takes the colour of the label. A disabled button ignores this and uses a
  // grey.
  const iconColor = isDark ? styles.text.color : colorNeutral100;
  // Used only for a button at the top: its safe area view leaves out the top edge, so the inset is
  // added to the position by hand.
  const { top } = useSafeAreaInsets();
  // Limits the label so that the grown button fits between the two margins. The room is the window
  // less `2 * spacing.m`, `HEIGHT` and another `spacing.m`; the grown width adds back `HEIGHT +
  // spacing.m`, which leaves the window less its two margins at most.
  const { width: windowWidth } = useWindowDimensions();
  // Zero until the first layout. `onLayout` fires again when the text or the letter size changes
  // the label, and the grown size follows.
  const [label, setLabel] = useState({ width: 0, height: 0 });
  const { sizeStyle, labelStyle } = useExpansion(expanded, animationDuration, label);
  const liftStyle = useLiftAboveToast(position, animationDuration);
  return (
    <SafeAreaView
      // Above a tab bar there is no unsafe area any more, which only this view can tell.
      edges={position === 'bottom' ? ['right', 'bottom'] : ['right']}
      style={[
        styles.place,
        position === 'bottom' ? { bottom: 0 } : { top: top + spacing.xs, marginTop: 0 },
        style,
      ]}
    >
      <Animated.View
        style={[styles.frame, shadow && Shadows.shadowFloatingButton, sizeStyle, liftStyle]}
      >
        <PressableArea
          accessible
          accessibilityRole={expanded ? 'button' : 'imagebutton'}
          accessibilityLabel={text}
          accessibilityHint={accessibilityHint}
          accessibilityState={{ disabled }}
          disabled={disabled}
          onPress={onPress}
          testID={testID}
          style={({ pressed }) => [
            styles.button,
            disabled && styles.disabledButton,
            pressed && styles.pressed,
          ]}
        >
          {iconSource && (
            <View style={styles.icon}>
              <Icon
                source={iconSource}
                color={disabled ? colorNeutral500 : iconColor}
                testID="floatingActionButtonImage"
              />
            </View>
          )}
          {/* Laid out in the width that it may come to have, so that the button knows how far to grow. */}
          <View
            style={[
              styles.labelRoom,
              { left: iconSource ? HEIGHT - spacing.xs : (HEIGHT + spacing.m) / 2 },
              { width: windowWidth - 2 * spacing.m - HEIGHT - spacing.m },
            ]}
          >
            <Animated.View
              onLayout={({ nativeEvent }) => setLabel(nativeEvent.layout)}
              style={[styles.label, labelStyle]}
            >
              <Text.Body
                medium
                testID="floatingActionButtonText"
                style={[styles.text, disabled && { color: colorNeutral500 }]}
              >
                {text}
              </Text.Body>
            </Animated.View>
          </View>
        </PressableArea>
      </Animated.View>
    </SafeAreaView>
  );
}

/** First the room, then the words; on the way back the other way round. */
function useExpansion(
  expanded: boolean,
  duration: number,
  label: { width: number; height: number },
) {
  // Both start at 0, so a button that is mounted with `expanded` set still grows into place.
  const widthProgress = useSharedValue(0);
  const labelOpacity = useSharedValue(0);
  useEffect(() => {
    // With a duration of 200 ms, growing widens the frame from 0 to 200 and fades the text in from
    // 200 to 300. Shrinking fades the text out from 0 to 100 and narrows the frame from 100 to
    // 300. Either way takes 300 ms, and the text isn't fading while it is being cut off by a
    // moving edge only when growing.
    const target = expanded ? 1 : 0;
    const animate = (delay: number, time: number) =>
      withDelay(delay, withTiming(target, { ...LINEAR, duration: time }), ReduceMotion.Never);
    widthProgress.set(animate(expanded ? 0 : duration / 2, duration));
    labelOpacity.set(animate(expanded ? duration : 0, duration / 2));
  }, [expanded, duration, widthProgress, labelOpacity]);

  // Without an icon the label starts at `(HEIGHT + spacing.m) / 2`, half of what is added here, so
  // it ends up centred. With an icon it starts at `HEIGHT - spacing.xs`, which leaves `spacing.m +
  // spacing.xs` to its right.
  const grownWidth = HEIGHT + spacing.m + label.width;
  // Large letters can need a second line.
  const grownHeight = Math.max(HEIGHT, label.height + spacing.s);
  const sizeStyle = useAnimatedStyle(() => ({
    width: interpolate(widthProgress.get(), [0, 1], [HEIGHT, grownWidth], 'clamp'),
    height: interpolate(widthProgress.get(), [0, 1], [HEIGHT, grownHeight], 'clamp'),
  }));
  const labelStyle = useAnimatedStyle(() => ({ opacity: labelOpacity.get() }));
  return { sizeStyle, labelStyle };
}

/** A toast stands where the button is, and stays for seconds. */
function useLiftAboveToast(position: 'bottom' | 'top', duration: number) {
  const covered = useCoveredByToast();
  // Up is negative: 60 covered gives a shift of -60. A button at the top stays where it is.
  const target = position === 'bottom' ? -covered : 0;
  // Starting at the target means that a button mounted while a toast is showing stands in its
  // lifted place at once, without sliding there.
  const lift = useSharedValue(target);
  useEffect(() => lift.set(withTiming(target, { ...LINEAR, duration })), [duration, lift, target]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: lift.get() }] }));
}

/**
 * Shared by both hooks, which add their own duration. It may stand below them because they read it
 * only when they run.
 */
const LINEAR = { easing: Easing.linear, reduceMotion: ReduceMotion.Never };

/**
 * `overflow: 'hidden'` on the button cuts off the label while the frame is narrow. `labelRoom` is
 * absolute so that its width, nearly that of the window, doesn't push the icon aside.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }, isDark) => ({
  place: {
    position: 'absolute',
    right: 0,
    zIndex: 10,
    margin: spacing.m,
    justifyContent: 'center',
  },
  frame: { borderRadius: borderRadius.l },
  button: {
    height: '100%',
    minWidth: HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorPrimary500,
  },
  disabledButton: { backgroundColor: colors.colorNeutral200, borderWidth: 0 },
  pressed: { opacity: 0.5 },
  icon: { width: HEIGHT, alignItems: 'center' },
  labelRoom: { position: 'absolute', alignItems: 'flex-start' },
  label: { flexShrink: 1 },
  text: { color: getWordsOn(colors.colorPrimary500, colors, isDark) },
}));
