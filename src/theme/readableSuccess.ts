import type { ThemeColors } from './theme';

/** The green for words: its usual shade is too faint on white. */
export const getReadableSuccess = (
  { colorSuccess400, colorSuccess700 }: ThemeColors,
  isDark: boolean,
) => (isDark ? colorSuccess400 : colorSuccess700);
