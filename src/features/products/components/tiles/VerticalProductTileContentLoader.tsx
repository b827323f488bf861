/*
 * Draws a strip of empty cards while products are on their way. The shapes are written down in the
 * measures of a design and turned into the card's measures once, when the module loads; every card
 * then shares the same result.
 */
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { VERTICAL_TILE_HEIGHT, VERTICAL_TILE_WIDTH } from './tileSizes';

type VerticalProductTileContentLoaderProps = { containerStyle?: StyleProp<ViewStyle> };

/** Holds the place of a strip of cards. */
export function VerticalProductTileContentLoader({
  containerStyle,
}: VerticalProductTileContentLoaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Two cards on a phone and six elsewhere. Each reports itself as busy, and cuts off the part of
  // the drawing that its padding pushes over the edge.
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.strip, containerStyle]}
    >
      {Array.from({ length: isPhone ? 2 : 6 }, (_, index) => (
        <View key={index} {...BUSY} style={styles.card}>
          <Skeleton width={VERTICAL_TILE_WIDTH} height={VERTICAL_TILE_HEIGHT} shapes={SHAPES} />
        </View>
      ))}
    </ScrollView>
  );
}

const BUSY = accessibilityProps({ accessibilityState: { busy: true } });

/** The design is a little narrower than the card, and stands in its middle. */
const SCALE = VERTICAL_TILE_WIDTH / 184;
/**
 * Centres the design, which is 288 high. The scale is 200 / 184, about 1.087, which makes that
 * 313; of the 29 left over from 342, half goes on top, about 14.5.
 */
const TOP = (VERTICAL_TILE_HEIGHT - 288 * SCALE) / 2;

/**
 * All measures grow by the same factor, so the proportions hold, and only `y` is moved by `TOP` as
 * well. The second bar of text, at 116, comes to 14.5 + 126.1 = 140.6. New shapes belong here in
 * the design's measures, not in those of the screen.
 */
const SHAPES = [
  { x: 44, y: 0, width: 64, height: 64, radius: 10 },
  { x: 0, y: 90, width: 140, height: 18, radius: 5 },
  { x: 0, y: 116, width: 116, height: 18, radius: 5 },
  { x: 0, y: 215, width: 57, height: 24, radius: 5 },
  { x: 114, y: 210, width: 40, height: 40, radius: 10 },
].map(({ x, y, width, height, radius }) => ({
  x: x * SCALE,
  y: TOP + y * SCALE,
  width: width * SCALE,
  height: height * SCALE,
  radius: radius * SCALE,
}));

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  strip: { minWidth: '100%', paddingVertical: spacing.s, paddingHorizontal: spacing.m },
  card: {
    width: VERTICAL_TILE_WIDTH,
    height: VERTICAL_TILE_HEIGHT,
    marginRight: spacing.s,
    paddingTop: spacing.xxl,
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.m,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.l,
  },
}));
