import type { ThemeColors } from './theme';

/** The red of promotions for words on the app's own ground: its usual shade is too faint on black. */
export const getReadablePromo = ({ colorPromo400, colorPromo500 }: ThemeColors, isDark: boolean) =>
  isDark ? colorPromo400 : colorPromo500;
