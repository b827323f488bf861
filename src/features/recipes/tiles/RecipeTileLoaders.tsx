/*
 * Draws placeholders shaped like recipe tiles for a strip, a single row and a whole list. The
 * outer sizes come from the same constants as the real tiles, while the shapes inside are measured
 * out by hand. The list is made of the single rows, so a change to ROW shows in both.
 */
import { ScrollView, View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { COLUMN, COLUMN_WIDTH } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapColumnWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';
import {
  HORIZONTAL_RECIPE_TILE_HEIGHT,
  VERTICAL_RECIPE_TILE_HEIGHT,
  VERTICAL_RECIPE_TILE_WIDTH,
} from './recipeTileSizes';

const BUSY = accessibilityProps({ accessibilityState: { busy: true } });

/** Holds the place of a strip of recipes. */
export function VerticalRecipeTileContentLoader() {
  const { styles } = useThemedStyles(themedStyles);
  // The strip doesn't scroll: cards that go beyond the edge are cut off by `overflow`. Their
  // number is fixed, so the index will do as key.
  return (
    <View {...BUSY} style={styles.strip}>
      {Array.from({ length: isPhone ? 2 : 5 }, (_, index) => (
        <Skeleton
          key={index}
          width={VERTICAL_RECIPE_TILE_WIDTH}
          height={VERTICAL_RECIPE_TILE_HEIGHT}
          shapes={CARD}
          style={styles.card}
        />
      ))}
    </View>
  );
}

/** Holds the place of one row. */
export function HorizontalRecipeTileContentLoader() {
  const { styles } = useThemedStyles(themedStyles);
  // The skeleton begins within the padding of the row, so x 0 in ROW is the left edge of the
  // picture and not of the screen.
  return (
    <View {...BUSY} style={styles.row}>
      <Skeleton width={COLUMN_WIDTH - 32} height={HORIZONTAL_RECIPE_TILE_HEIGHT} shapes={ROW} />
    </View>
  );
}

/**
 * With `numberOfProducts` 0 only the header is left, if it is wanted.
 */
type ListLoaderProps = { withHeader?: boolean; numberOfProducts?: number };

/** Holds the place of a list. */
export function RecipesListContentLoader({
  withHeader = true,
  numberOfProducts = 8,
}: ListLoaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ScrollView bounces={false} style={styles.list} contentContainerStyle={COLUMN}>
      {withHeader && (
        <Skeleton width={COLUMN_WIDTH} height={18} shapes={COUNT} style={styles.header} />
      )}
      {Array.from({ length: numberOfProducts }, (_, index) => (
        <HorizontalRecipeTileContentLoader key={index} />
      ))}
    </ScrollView>
  );
}

/**
 * As high as the header's skeleton, 18, so the two change together.
 */
const COUNT = [{ x: 0, y: 0, width: mapColumnWidth(120), height: 18, radius: 4 }];
/**
 * Picture, title, fact and logo, from top to bottom. The picture ends at 130 and the title begins
 * 16 below it, at 146. The logo ends at 226 + 24 = 250.
 */
const CARD = [
  { x: 0, y: 0, width: 198, height: 130, radius: 8 },
  { x: 16, y: 146, width: 168, height: 18, radius: 5 },
  { x: 16, y: 202, width: 78, height: 18, radius: 5 },
  { x: 16, y: 226, width: 24, height: 24, radius: 5 },
];
/**
 * The texts begin at 124, which is 16 past the picture's 108. The logo ends at 100 + 24 = 124,
 * level with the lower edge of the picture at 16 + 108. On a phone with a column of 360, the
 * title's width is mapped from 360 / 2.4 = 150.
 */
const ROW = [
  { x: 0, y: 16, width: 108, height: 108, radius: 5 },
  {
    x: 124,
    y: 16,
    width: mapColumnWidth(COLUMN_WIDTH / (isPhone ? 2.4 : 4)),
    height: 20,
    radius: 5,
  },
  { x: 124, y: 72, width: 78, height: 20, radius: 5 },
  { x: 212, y: 72, width: 78, height: 20, radius: 5 },
  { x: 124, y: 100, width: 24, height: 24, radius: 5 },
];

/**
 * The lines around cards and below rows use the same colours as in RecipeTile, so they don't
 * change when the recipes arrive.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  strip: { flexDirection: 'row', gap: spacing.m, padding: spacing.m, overflow: 'hidden' },
  card: { borderWidth: 1, borderColor: colors.colorNeutral200, borderRadius: borderRadius.m },
  row: {
    paddingHorizontal: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral100,
  },
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
  header: { margin: spacing.m },
}));
