import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';

const HEIGHT = 72;
const BUTTON_WIDTH = mapWidth(61);

const SHAPES = [
  { x: 16, y: 24, width: 24, height: 24 },
  { x: 56, y: 16, width: mapWidth(150), height: 16 },
  { x: 56, y: 40, width: mapWidth(200), height: 16 },
  { x: Metrics.width - BUTTON_WIDTH - 16, y: 28, width: BUTTON_WIDTH, height: 16 },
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
      <Skeleton width={Metrics.width} height={HEIGHT} shapes={SHAPES} />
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
