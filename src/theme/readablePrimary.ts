import type { ThemeColors } from './theme';

/** The brand's colour for small words on the app's own ground: its usual shade is too faint on white. */
export const getReadablePrimary = (
  { colorPrimary500, colorPrimary700 }: ThemeColors,
  isDark: boolean,
) => (isDark ? colorPrimary500 : colorPrimary700);
