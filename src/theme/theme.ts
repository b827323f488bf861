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

/** An unknown brand name is no mistake: it gives the app's own colours. */
export const findBrandPalette = (themeName: string) =>
  Object.hasOwn(brandThemes, themeName) ? brandThemes[themeName as ThemeName] : undefined;

export function createTheme(
  brandPalette: ReturnType<typeof findBrandPalette>,
  isDark: boolean,
): Theme {
  return {
    ...DIMENSIONS,
    colors: { ...baseTheme, ...brandPalette, ...(isDark ? darkTheme : lightTheme) },
  };
}
