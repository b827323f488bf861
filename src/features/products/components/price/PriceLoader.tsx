/*
 * Shows a skeleton of two bars inside a view marked as busy, with sizes and shapes worked out once
 * when the module loads.
 */
import { View } from 'react-native';
import { DIMENSIONS } from '@/theme/metrics';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';

const WIDTH = 5 * DIMENSIONS.metrics.gridSize;
const HEIGHT = 4 * DIMENSIONS.metrics.gridSize;
const BAR = { y: 0, width: 16, radius: 4 };

/** Holds the place of a price: large euros, small cents. */
export const PriceLoader = () => (
  <View {...BUSY}>
    <Skeleton width={WIDTH} height={HEIGHT} shapes={EUROS_AND_CENTS} />
  </View>
);

const BUSY = accessibilityProps({ accessibilityState: { busy: true } });

/**
 * WIDTH / 2.5 is two grid steps: the second bar starts there, plus the xs spacing.
 */
const EUROS_AND_CENTS = [
  { ...BAR, x: 0, height: HEIGHT },
  { ...BAR, x: WIDTH / 2.5 + DIMENSIONS.spacing.xs, height: 22 },
];
