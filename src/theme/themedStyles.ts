import { useMemo } from 'react';
import { useColorScheme, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { useDeviceOverrides } from './deviceOverrides';
import { createTheme, findBrandPalette, type Theme } from './theme';
import { useThemeContext } from './ThemeProvider';
import { useIsExperimentalDarkModeEnabled } from './themeStore';
import { useAccessibilityTextSize, type AccessibilityTextSize } from './useAccessibilityTextSize';

export type StyleFunction<Styles> = (
  theme: Theme,
  isDark: boolean,
  options: { textSize: AccessibilityTextSize },
) => Styles;

export type ThemedStyles<Styles> = {
  styles: Styles;
  theme: Theme;
  themeName: string;
  isDark: boolean;
};

/**
 * Turns a style function into styles for the brand, the scheme and the text size of the moment.
 * Declare the function once, outside the component, so that it runs only when one of these changes.
 */
export function useThemedStyles(): Omit<ThemedStyles<never>, 'styles'>;
export function useThemedStyles<Styles>(createStyles: StyleFunction<Styles>): ThemedStyles<Styles>;
export function useThemedStyles<Styles>(createStyles?: StyleFunction<Styles>) {
  const themeName = useThemeContext();
  const isDarkModeEnabled = useIsExperimentalDarkModeEnabled();
  const systemScheme = useColorScheme();
  const scheme = useDeviceOverrides((overrides) => overrides.colorScheme) ?? systemScheme;
  const isDark = scheme === 'dark' && isDarkModeEnabled;
  const textSize = useAccessibilityTextSize();
  const brandPalette = findBrandPalette(themeName);

  const options = useMemo(() => ({ textSize }), [textSize]);
  const theme = useMemo(() => createTheme(brandPalette, isDark), [brandPalette, isDark]);
  return useMemo(
    () => ({
      ...(createStyles && { styles: createStyles(theme, isDark, options) }),
      theme,
      themeName,
      isDark,
    }),
    [createStyles, theme, themeName, isDark, options],
  );
}

type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>;

export const ThemedStyleSheet = {
  /** Returns the function itself; it is here for the types, so that a style's misspelt key is found. */
  create: <Styles extends NamedStyles>(createStyles: StyleFunction<Styles>) => createStyles,
};
