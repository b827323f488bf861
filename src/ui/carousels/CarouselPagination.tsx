import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';

type DotLook = {
  /** The slide that is on, with the part of the way to the next one. */
  activeIndex: SharedValue<number>;
  /** Of the coloured part. */
  dotStyle?: StyleProp<ViewStyle>;
  animateActiveDot?: boolean;
};

type CarouselPaginationProps = ViewProps & DotLook & { amountOfDots: number };

export const PAGINATION_ITEM_WIDTH = 16;

/** One dot for each slide. The colour seems to travel from dot to dot, along with the slides. */
export function CarouselPagination({
  amountOfDots,
  activeIndex,
  dotStyle,
  animateActiveDot,
  style,
  ...props
}: CarouselPaginationProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...accessibilityProps(props)} style={[styles.row, style]}>
      {Array.from({ length: amountOfDots }, (_, index) => (
        <Dot
          key={index}
          index={index}
          amountOfDots={amountOfDots}
          activeIndex={activeIndex}
          dotStyle={dotStyle}
          animateActiveDot={animateActiveDot}
        />
      ))}
    </View>
  );
}

type DotProps = DotLook & { index: number; amountOfDots: number };

function Dot({ index, amountOfDots, activeIndex, dotStyle, animateActiveDot = false }: DotProps) {
  const { styles } = useThemedStyles(themedStyles);
  const sliding = useAnimatedStyle(() => {
    const progress = activeIndex.get();
    // From the last slide on, the first one comes next.
    const isComingRound = index === 0 && progress > amountOfDots - 1;
    const distance = progress - (isComingRound ? amountOfDots : index);
    const translateX = Math.max(-1, Math.min(distance, 1)) * PAGINATION_ITEM_WIDTH;
    return { transform: [{ translateX }] };
  });
  const growing = useAnimatedStyle(() => {
    if (!animateActiveDot) return {};
    const scale = activeIndex.get() === index ? 1.25 : 1;
    return { transform: [{ scale: withSpring(scale, GROWING) }] };
  });
  return (
    <Animated.View style={[styles.track, growing]}>
      <Animated.View style={[styles.fill, dotStyle, sliding]} />
    </Animated.View>
  );
}

const GROWING = { duration: 100, reduceMotion: ReduceMotion.Never };

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: {
    ...TELLING_COLOR,
    position: 'absolute',
    zIndex: 1,
    flexDirection: 'row',
    paddingHorizontal: 0,
    // The browser's mark of the focus would lie on the dots.
    outlineOffset: spacing.xs,
  },
  track: {
    overflow: 'hidden',
    marginHorizontal: spacing.xs,
    borderRadius: 50,
    backgroundColor: colors.colorNeutral200,
  },
  fill: {
    width: PAGINATION_ITEM_WIDTH,
    height: spacing.xs,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPrimary500,
  },
}));
