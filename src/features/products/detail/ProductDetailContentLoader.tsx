/*
 * Draws a placeholder for two tiles side by side and for one list row of text below them. Both
 * drawings are plain lists of rectangles handed to Skeleton in the same frame, and the outer view
 * carries the busy state for assistive technology.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { ListItem } from '@/ui/lists/ListItem';
import { Skeleton } from '@/ui/loaders/Skeleton';

/** Holds the place of what stands below a product's price. */
export function ProductDetailContentLoader({ testID }: { testID?: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...BUSY} testID={testID} style={styles.clipped}>
      <View style={styles.tiles}>
        <Skeleton {...SIZE} shapes={TILES} />
      </View>
      <ListItem bottomDivider>
        <ListItem.Content>
          <Skeleton {...SIZE} shapes={TEXT} />
        </ListItem.Content>
      </ListItem>
    </View>
  );
}

const BUSY = accessibilityProps({ accessibilityState: { busy: true } });

/**
 * Every shape below has to fit in this frame: the lowest line of the tiles ends at 151, the last
 * bar of text at 128.
 */
const SIZE = { width: 376, height: 152 };

/**
 * Gives the three bars of one tile, with x as their shared left edge. TILES calls this while the
 * module loads, so it has to stay above TILES.
 */
const scoreAt = (x: number) => [
  { x, y: 16, width: 78, height: 40, radius: 10 },
  { x, y: 72, width: 52, height: 18, radius: 4 },
  { x, y: 120, width: 87, height: 16, radius: 4 },
];
const TILES = [
  { x: 0, y: 0, width: 376, height: 1 },
  ...scoreAt(16),
  { x: 188, y: 0, width: 1, height: 152 },
  ...scoreAt(207),
  { x: 0, y: 150, width: 376, height: 1 },
];
const TEXT = [
  { x: 0, y: 0, width: 182, height: 24, radius: 4 },
  { x: 0, y: 40, width: 323, height: 16, radius: 4 },
  { x: 0, y: 72, width: 323, height: 16, radius: 4 },
  { x: 0, y: 112, width: 87, height: 16, radius: 4 },
];

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  // Small phones are narrower than the drawing.
  clipped: { overflow: 'hidden' },
  tiles: { backgroundColor: colors.colorNeutral000 },
}));
