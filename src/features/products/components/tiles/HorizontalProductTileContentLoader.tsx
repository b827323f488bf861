import { View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { HORIZONTAL_TILE_HEIGHT } from './tileSizes';

/** Holds the place of one row. */
export function HorizontalProductTileContentLoader() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...BUSY} style={styles.row}>
      <Skeleton width={Metrics.width} height={HORIZONTAL_TILE_HEIGHT} shapes={SHAPES} />
    </View>
  );
}

const BUSY = accessibilityProps({ accessibilityState: { busy: true } });

const TEXT = {
  x: mapWidth(68) + 16,
  width: mapWidth(isPhone ? 193 : 300),
  height: 12,
  radius: 4,
};
const SHAPES = [
  { x: 0, y: 0, width: mapWidth(68), height: 68, radius: 4 },
  { ...TEXT, y: 0 },
  { ...TEXT, y: 20 },
  { x: Metrics.width - mapWidth(40) - 32, y: 12, width: mapWidth(40), height: 40, radius: 4 },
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
