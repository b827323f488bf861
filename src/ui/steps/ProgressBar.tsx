/*
 * Paints a track and in it a fill whose width follows a shared value, so an animation moves the
 * bar without rendering it again.
 */
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { useThemedStyles } from '@/theme/themedStyles';

type ProgressBarProps = {
  width: DimensionValue;
  height: number;
  /** From 0 to 1. */
  progressPercentage: SharedValue<number>;
  fillColor?: string;
  backgroundColor?: string;
  /**
   * Comes before the bar's own styles: it can add margins, but width, height, radius and
   * background are overridden.
   */
  style?: StyleProp<ViewStyle>;
};

/** A bare bar: what it stands for has to be told beside it. */
export function ProgressBar({
  width,
  height,
  progressPercentage,
  fillColor,
  backgroundColor,
  style,
}: ProgressBarProps) {
  const { colors } = useThemedStyles().theme;
  // 0.6 becomes `60%`. The range isn't limited here, so callers have to keep to it.
  const filling = useAnimatedStyle(() => ({ width: `${100 * progressPercentage.value}%` }));
  // Track and fill share one shape. Half the height would already round the ends, so this radius
  // does at any height.
  const shape = { ...TELLING_COLOR, height, borderRadius: height };
  return (
    <View
      style={[style, shape, { width, backgroundColor: backgroundColor ?? colors.colorPrimary200 }]}
    >
      <Animated.View
        style={[shape, { backgroundColor: fillColor ?? colors.colorPrimary500 }, filling]}
      />
    </View>
  );
}
