/*
 * The bar's height: 6.5 grid steps plus the bottom safe area inset.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Metrics } from '@/theme/metrics';

export const useTabBarHeight = (): number => 6.5 * Metrics.gridSize + useSafeAreaInsets().bottom;
