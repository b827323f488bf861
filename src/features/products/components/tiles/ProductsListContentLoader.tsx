/*
 * Fills the screen with placeholder rows while a list is on its way, under an optional strip with
 * two bars. The rows draw themselves; only their number and the strip are decided here.
 */
import { ScrollView, View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { COLUMN, COLUMN_WIDTH } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapColumnWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { HorizontalProductTileContentLoader } from './HorizontalProductTileContentLoader';

type ProductsListContentLoaderProps = {
  /** The strip that tells how many products there are. */
  withHeader?: boolean;
  /**
   * Left out, it is 8 on a phone and 14 on wider devices. With 0 only the strip remains.
   */
  numberOfProducts?: number;
};

/** Holds the place of a list of products. */
export function ProductsListContentLoader({
  withHeader = true,
  numberOfProducts = isPhone ? 8 : 14,
}: ProductsListContentLoaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  // The index will do as a key, because the rows are all alike and hold nothing that could end up
  // in the wrong one.
  return (
    <ScrollView
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={COLUMN}
    >
      {withHeader && (
        <View {...BUSY} style={styles.header}>
          <Skeleton width={COLUMN_WIDTH} height={24} shapes={COUNT_AND_SORTING} />
        </View>
      )}
      {Array.from({ length: numberOfProducts }, (_, index) => (
        <HorizontalProductTileContentLoader key={index} />
      ))}
    </ScrollView>
  );
}

const BUSY = accessibilityProps({ accessibilityState: { busy: true } });

const BAR = { y: 0, width: mapColumnWidth(92), height: 24, radius: 4 };
/**
 * One bar at each end of the strip. The second stops 32 short of the column's width, to make up
 * for the padding on both sides; what sticks out of the strip is cut off by its `overflow`.
 */
const COUNT_AND_SORTING = [
  { ...BAR, x: 0 },
  { ...BAR, x: COLUMN_WIDTH - mapColumnWidth(92) - 32 },
];

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    padding: spacing.m,
    overflow: 'hidden',
    backgroundColor: colors.colorNeutral000,
  },
}));
