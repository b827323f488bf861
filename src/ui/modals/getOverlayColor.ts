import { colorWithOpacity } from '@/theme/colorWithOpacity';
import { Metrics } from '@/theme/metrics';
import type { ThemeColors } from '@/theme/theme';

/** Dims the app behind a sheet or a modal. In the dark scheme, the colour for it would light the app up. */
export const getOverlayColor = (colors: ThemeColors, isDark: boolean) =>
  isDark
    ? colorWithOpacity(colors.colorNeutral100, Metrics.opacityFactorDark)
    : colorWithOpacity(colors.colorNeutral700, Metrics.opacityFactorLight);
