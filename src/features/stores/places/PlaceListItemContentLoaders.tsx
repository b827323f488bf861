/*
 * Shows six grey rows in the shape of place rows while a list loads.
 */
import { COLUMN_WIDTH } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { LoaderList } from '@/ui/loaders/LoaderList';
import { mapColumnWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';

/**
 * The last bar ends at 54 + 10 = 64, which leaves 16 below it, as much as above the first shapes.
 */
const HEIGHT = 80;

/** What stands in for places until they come. */
export const PlaceListItemContentLoaders = () => <LoaderList loaders={6} renderItem={renderRow} />;

const renderRow = () => <PlaceLoader />;

function PlaceLoader() {
  const { styles } = useThemedStyles(themedStyles);
  return <Skeleton width={COLUMN_WIDTH} height={HEIGHT} shapes={SHAPES} style={styles.row} />;
}

/**
 * The bars start at 72: 16 of margin, 40 of logo and 16 of gap. Change one of these and the others
 * must follow.
 */
const SHAPES = [
  { x: 16, y: 16, width: 40, height: 40, radius: 4 },
  { x: 72, y: 16, width: mapColumnWidth(200), height: 12, radius: 4 },
  { x: 72, y: 36, width: mapColumnWidth(200), height: 10, radius: 4 },
  { x: 72, y: 54, width: mapColumnWidth(120), height: 10, radius: 4 },
];

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  row: { borderBottomWidth: 1, borderBottomColor: colors.colorNeutral200 },
}));
