import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN, COLUMN_WIDTH } from '@/theme/column';
import { DIMENSIONS } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton, type SkeletonShape } from '@/ui/loaders/Skeleton';

const WIDTH = COLUMN_WIDTH - 2 * DIMENSIONS.spacing.s;
/** The button stands at the right edge, however wide the screen is. */
const BUTTON_X = WIDTH - 55;

const row = (y: number): SkeletonShape[] => [
  { x: 24, y: y + 1, width: 56, height: 56, radius: 10 },
  { x: 112, y, width: 160, height: 16, radius: 4 },
  { x: 112, y: y + 42, width: 80, height: 16, radius: 4 },
  { x: BUTTON_X, y: y + 26, width: 32, height: 32, radius: 4 },
  { x: BUTTON_X + 16, y, width: 16, height: 16, radius: 4 },
  { x: 0, y: y + 73, width: WIDTH, height: 2 },
];

const SHAPES: SkeletonShape[] = [
  ...[0, 230].map((y) => ({ x: 0, y, width: WIDTH, height: 50 })),
  ...[66, 156, 296, 386].flatMap(row),
];

/** Products in sections, on their way. */
export function PektoSectionListContentLoader({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const { styles } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  return (
    <View
      {...accessibilityProps({
        accessible: true,
        accessibilityLabel: t('accessibility:Global.Loading'),
        accessibilityState: { busy: true },
      })}
      style={[styles.area, containerStyle]}
    >
      <Skeleton width={WIDTH} height={460} shapes={SHAPES} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  area: {
    ...COLUMN,
    paddingHorizontal: spacing.s,
    backgroundColor: colors.colorNeutral000,
    overflow: 'hidden',
  },
}));
