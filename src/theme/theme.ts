import { baseTheme, brandThemes, darkTheme, lightTheme, type ThemeName } from './colorSets';
import { DIMENSIONS } from './metrics';
import type { petravaColors } from './palettes';

type BaseColors = { [Key in keyof typeof baseTheme]: string };
type RoleColors = { [Key in keyof typeof lightTheme]: string };
/** Only the fuel and charging brand has these scales. */
type PetravaColors = {
  [Key in Exclude<keyof typeof petravaColors, keyof typeof baseTheme>]?: string;
};

export type ThemeColors = Readonly<BaseColors & RoleColors & PetravaColors>;
export type Theme = Readonly<typeof DIMENSIONS & { colors: ThemeColors }>;

const themes = new Map<string, Theme>();

/** The same object each time. An unknown brand name is no mistake: it gives the app's own colours. */
export function getTheme(themeName: string, isDark: boolean): Theme {
  const brand = Object.hasOwn(brandThemes, themeName) ? (themeName as ThemeName) : 'yelto';
  const key = `${brand} ${isDark}`;
  const theme = themes.get(key) ?? {
    ...DIMENSIONS,
    colors: { ...baseTheme, ...brandThemes[brand], ...(isDark ? darkTheme : lightTheme) },
  };
  themes.set(key, theme);
  return theme;
}
