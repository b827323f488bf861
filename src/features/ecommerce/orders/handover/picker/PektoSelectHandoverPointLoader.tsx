/*
 * Draws grey shapes where the icon, the two lines of text and the words at the end of the row will
 * come. The row is marked as busy for screen readers.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COLUMN_WIDTH } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapColumnWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';

/**
 * The shapes are centred in this height: the text runs from 16 to 56, which leaves 16 below it.
 * Another height needs other y values.
 */
const HEIGHT = 72;
/**
 * Kept apart because the last shape needs it twice, for its width and for its x.
 */
const BUTTON_WIDTH = mapColumnWidth(61);

/**
 * The text begins at 56: a margin of 16, an icon of 24 and a space of 16. The last shape is
 * measured from the right edge and ends 16 before it.
 */
const SHAPES = [
  { x: 16, y: 24, width: 24, height: 24 },
  { x: 56, y: 16, width: mapColumnWidth(150), height: 16 },
  { x: 56, y: 40, width: mapColumnWidth(200), height: 16 },
  { x: COLUMN_WIDTH - BUTTON_WIDTH - 16, y: 28, width: BUTTON_WIDTH, height: 16 },
];

/** In place of a point or an address that is on its way. */
export function PektoSelectHandoverPointLoader({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View
      {...accessibilityProps({ accessibilityState: { busy: true } })}
      style={[styles.row, containerStyle]}
    >
      <Skeleton width={COLUMN_WIDTH} height={HEIGHT} shapes={SHAPES} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  row: {
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
}));
