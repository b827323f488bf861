import { useMemo } from 'react';
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { useDeviceAppearance, type AccessibilityTextSize } from './deviceAppearance';
import { getTheme, type Theme } from './theme';
import { useThemeContext } from './ThemeProvider';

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
 * Declare the function once, outside the component: all who draw with it then share its styles.
 */
export function useThemedStyles(): Omit<ThemedStyles<never>, 'styles'>;
export function useThemedStyles<Styles>(createStyles: StyleFunction<Styles>): ThemedStyles<Styles>;
export function useThemedStyles<Styles>(createStyles?: StyleFunction<Styles>) {
  const themeName = useThemeContext();
  const { isDark, textSize } = useDeviceAppearance();
  return useMemo(() => {
    const theme = getTheme(themeName, isDark);
    const styles = createStyles && { styles: getStyles(createStyles, theme, isDark, textSize) };
    return { ...styles, theme, themeName, isDark };
  }, [createStyles, themeName, isDark, textSize]);
}

type Result = { textSize: AccessibilityTextSize; styles: unknown };
const results = new WeakMap<StyleFunction<unknown>, Map<Theme, Result>>();

/** A list of a thousand rows asks for the same styles a thousand times. */
function getStyles<Styles>(
  createStyles: StyleFunction<Styles>,
  theme: Theme,
  isDark: boolean,
  textSize: AccessibilityTextSize,
): Styles {
  const resultsByTheme = results.get(createStyles) ?? new Map<Theme, Result>();
  results.set(createStyles, resultsByTheme);

  const known = resultsByTheme.get(theme);
  if (known?.textSize === textSize) return known.styles as Styles;
  const styles = register(createStyles(theme, isDark, { textSize }));
  resultsByTheme.set(theme, { textSize, styles });
  return styles;
}

/** Registered styles become classes in the browser, which are drawn faster than styles on each element. */
function register<Styles>(styles: Styles): Styles {
  if (isPlainObject(styles) && Object.values(styles).every(isPlainObject))
    StyleSheet.create(styles);
  return styles;
}

const isPlainObject = (value: unknown): value is Record<string, object> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>;

export const ThemedStyleSheet = {
  /** Returns the function itself; it is here for the types, so that a style's misspelt key is found. */
  create: <Styles extends NamedStyles>(createStyles: StyleFunction<Styles>) => createStyles,
};
