/*
 * Derives the measures of a mini shop button from the grid size and gives its circle a themed
 * style.
 */
import type { ViewStyle } from 'react-native';
import { DIMENSIONS } from '@/theme/metrics';
import type { Theme } from '@/theme/theme';

const { gridSize } = DIMENSIONS.metrics;
const INNER_SPACING = 2 * gridSize;

export const MINI_SHOP_BUTTON_LOGO_SIZE = 5 * gridSize;
/**
 * With the spacing on both sides this is 5 + 2 * 2 = 9 grid units, the whole circle with its
 * border.
 */
export const MINI_SHOP_BUTTON_FULL_LOGO_SIZE = MINI_SHOP_BUTTON_LOGO_SIZE + 2 * INNER_SPACING;

/** The circle around a shop's logo. */
export const miniShopButtonStyles = ({
  borderRadius,
  colors,
  spacing,
}: Pick<Theme, 'borderRadius' | 'colors' | 'spacing'>): ViewStyle => ({
  borderRadius: borderRadius.max,
  backgroundColor: colors.homeScreenMiniShopBackground,
  // The border is part of it.
  padding: INNER_SPACING - 1,
  borderWidth: 1,
  borderColor: colors.homeScreenMiniShopBorderColor,
  marginBottom: spacing.s,
});
