import type { ThemeColors } from './theme';

/** The brand's colour for small words on the app's own ground: its usual shade is too faint on white. */
export const getReadablePrimary = (colors: ThemeColors, isDark: boolean) =>
  isDark ? getPrimaryWords(colors, isDark) : colors.colorPrimary700;

/** The brand's usual shade, for words that have to have it. On a dark ground only a lighter one can be read. */
export const getPrimaryWords = (
  { colorPrimary300, colorPrimary500 }: ThemeColors,
  isDark: boolean,
) => (isDark ? colorPrimary300 : colorPrimary500);
