import { ScrollView, View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { HorizontalProductTileContentLoader } from './HorizontalProductTileContentLoader';

type ProductsListContentLoaderProps = {
  /** The strip that tells how many products there are. */
  withHeader?: boolean;
  numberOfProducts?: number;
};

/** Holds the place of a list of products. */
export function ProductsListContentLoader({
  withHeader = true,
  numberOfProducts = isPhone ? 8 : 14,
}: ProductsListContentLoaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ScrollView bounces={false} showsHorizontalScrollIndicator={false}>
      {withHeader && (
        <View {...BUSY} style={styles.header}>
          <Skeleton width={Metrics.width} height={24} shapes={COUNT_AND_SORTING} />
        </View>
      )}
      {Array.from({ length: numberOfProducts }, (_, index) => (
        <HorizontalProductTileContentLoader key={index} />
      ))}
    </ScrollView>
  );
}

const BUSY = accessibilityProps({ accessibilityState: { busy: true } });

const BAR = { y: 0, width: mapWidth(92), height: 24, radius: 4 };
const COUNT_AND_SORTING = [
  { ...BAR, x: 0 },
  { ...BAR, x: Metrics.width - mapWidth(92) - 32 },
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
