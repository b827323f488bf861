import { useMemo } from 'react';
import { COLUMN_WIDTH } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Skeleton } from '@/ui/loaders/Skeleton';

const HEIGHT = 33;
const GAP = 16;

export function ShopsPromotionValidityListItemLoader() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const width = COLUMN_WIDTH - 2 * theme.spacing.m;
  const shapes = useMemo(
    () => [
      { x: 0, y: 0, width: width / 2, height: HEIGHT, radius: 6 },
      { x: width / 2 + GAP, y: 0, width: width / 2 - GAP, height: HEIGHT, radius: 6 },
    ],
    [width],
  );
  return (
    <ListItem bottomDivider containerStyle={styles.row}>
      <Skeleton width={width} height={HEIGHT} shapes={shapes} />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingVertical: spacing.m },
}));
