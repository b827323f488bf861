/*
 * Draws a still row in the shape of a product: a square for the picture, two bars of text and a
 * square for the button.
 */
import { View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { COLUMN_WIDTH } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapColumnWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { HORIZONTAL_TILE_HEIGHT } from './tileSizes';

/** Holds the place of one row. */
export function HorizontalProductTileContentLoader() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...BUSY} style={styles.row}>
      <Skeleton width={COLUMN_WIDTH} height={HORIZONTAL_TILE_HEIGHT} shapes={SHAPES} />
    </View>
  );
}

const BUSY = accessibilityProps({ accessibilityState: { busy: true } });

/**
 * The text begins 16 after the picture's right edge. Both use `mapColumnWidth(68)`, so a change to
 * the picture's width has to be made here too.
 */
const TEXT = {
  x: mapColumnWidth(68) + 16,
  width: mapColumnWidth(isPhone ? 193 : 300),
  height: 12,
  radius: 4,
};
/**
 * The bars are 12 high and start at 0 and 20, which leaves 8 between them. The 32 is the row's
 * padding of 16 on both sides: the drawing is as wide as the column but begins after the left
 * padding.
 */
const SHAPES = [
  { x: 0, y: 0, width: mapColumnWidth(68), height: 68, radius: 4 },
  { ...TEXT, y: 0 },
  { ...TEXT, y: 20 },
  {
    x: COLUMN_WIDTH - mapColumnWidth(40) - 32,
    y: 12,
    width: mapColumnWidth(40),
    height: 40,
    radius: 4,
  },
];

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    minWidth: '100%',
    padding: spacing.m,
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral100,
  },
}));
