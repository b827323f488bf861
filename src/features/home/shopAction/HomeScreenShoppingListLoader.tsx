/*
 * Draws placeholder shapes in a bordered card that is marked as busy for screen readers.
 */
import { View } from 'react-native';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { DIMENSIONS, Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';

/** Keeps the place of the card that is still to be chosen. */
export function HomeScreenShoppingListLoader() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...accessibilityProps({ accessibilityState: { busy: true } })} style={styles.card}>
      <Skeleton width={Metrics.width} height={52} shapes={SHAPES} />
    </View>
  );
}

/**
 * Taken from DIMENSIONS and not from the theme, because SHAPES is built once, outside any
 * component.
 */
const { m, s } = DIMENSIONS.spacing;
/**
 * A square of 48 with two lines to its right, both starting m after it. The second line lies s
 * below the first, which is 20 high, hence 20 + s.
 */
const SHAPES = [
  { x: 0, y: 0, width: 48, height: 48, radius: 5 },
  { x: 48 + m, y: 0, width: 80, height: 20, radius: 5 },
  { x: 48 + m, y: 20 + s, width: 180, height: 16, radius: 5 },
];

const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: {
    width: '100%',
    overflow: 'hidden',
    padding: theme.spacing.m,
    backgroundColor: theme.colors.featureCardBackground,
    ...cardBorderStyles(theme),
  },
}));
