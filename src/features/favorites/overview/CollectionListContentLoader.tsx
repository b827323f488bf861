/*
 * Draws grey shapes where the overview will show its content, so that little moves when the data
 * arrives. The sizes are worked out once from the screen width when the module loads, and the
 * shapes are placed by hand within them. The constants can stand below the component because it
 * reads them only when it renders.
 */
import { View } from 'react-native';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapWidth } from '@/ui/loaders/mapWidth';
import { Skeleton, type SkeletonShape } from '@/ui/loaders/Skeleton';

/** Holds the place of all favourites and two collections. */
export function CollectionListContentLoader() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...BUSY} style={styles.page}>
      <Skeleton width={WIDTH} height={ALL_HEIGHT} shapes={ALL} style={styles.all} />
      <View style={styles.band} />
      <View style={styles.cards}>
        <Skeleton width={CARD_WIDTH} height={CARD_HEIGHT} shapes={CARD} style={styles.card} />
        <Skeleton width={CARD_WIDTH} height={CARD_HEIGHT} shapes={CARD} style={styles.card} />
      </View>
    </View>
  );
}

/**
 * Tells screen readers that the page is still loading, since the shapes themselves say nothing.
 */
const BUSY = accessibilityProps({ accessibilityState: { busy: true } });
/**
 * With a grid size of 8 and a width of 375 the margin is 16, the wide frame 375 - 32 = 343 and a
 * card (343 - 16) / 2 = 163.5. The styles below take their distances from `spacing.m`, so the row
 * fills the width exactly only if that equals this margin.
 */
const MARGIN = 2 * Metrics.gridSize;
const WIDTH = Metrics.width - 2 * MARGIN;
const CARD_WIDTH = (WIDTH - MARGIN) / 2;
const ALL_HEIGHT = 122;
const CARD_HEIGHT = 168;

/**
 * An icon, two lines of text and a row of six pictures. The pictures end at 70 + 40 = 110, within
 * the height of 122.
 */
const ALL: SkeletonShape[] = [
  { x: 16, y: 16, width: 24, height: 24 },
  { x: 48, y: 16, width: mapWidth(200), height: 22, radius: 4 },
  { x: 48, y: 42, width: mapWidth(120), height: 16, radius: 4 },
  ...[0, 1, 2, 3, 4, 5].map((place) => ({
    x: 16 + place * mapWidth(54),
    y: 70,
    width: mapWidth(40),
    height: 40,
    radius: 4,
  })),
];
/**
 * Six pictures in two rows of three: place 4 gives column 1 and the second row, at y 62. The lower
 * text ends at 138 + 14 = 152 of 168.
 */
const CARD: SkeletonShape[] = [
  ...[0, 1, 2, 3, 4, 5].map((place) => ({
    x: 14 + (place % 3) * mapWidth(48),
    y: place < 3 ? 16 : 62,
    width: mapWidth(40),
    height: 40,
    radius: 6,
  })),
  { x: 14, y: 112, width: mapWidth(110), height: 20, radius: 4 },
  { x: 14, y: 138, width: mapWidth(70), height: 14, radius: 4 },
];

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  all: {
    margin: spacing.m,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.m,
  },
  band: { height: 50, backgroundColor: colors.colorNeutral100 },
  cards: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  card: { borderWidth: 1, borderColor: colors.colorNeutral200, borderRadius: borderRadius.m },
}));
