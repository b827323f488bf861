/*
 * Renders the style hook under different brands, schemes and font scales, and checks the colours
 * and styles that come out. The brand comes from the nearest provider, the scheme from the stored
 * switch together with the system, and the text size from device overrides. Switch and overrides
 * live outside React, so they outlast a rendered hook.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Appearance } from 'react-native';
import { brandThemes } from './colorSets';
import { colorWithOpacity } from './colorWithOpacity';
import { overrideDevice } from './deviceAppearance';
import { dkmColors, yeltoColors } from './palettes';
import { ThemedStyleSheet, useThemedStyles } from './themedStyles';
import { ThemeProvider } from './ThemeProvider';
import { useThemeStore } from './themeStore';

/**
 * Folding from the right puts the first name outermost: `['dkm', 'pekto']` gives dkm around pekto
 * around the children. An empty list adds no provider at all.
 */
const inTheme =
  (...names: (string | undefined)[]) =>
  ({ children }: { children: ReactNode }) =>
    names.reduceRight<ReactNode>(
      (content, name) => <ThemeProvider theme={name}>{content}</ThemeProvider>,
      children,
    );

const useColors = () => useThemedStyles().theme.colors;
const switchDarkMode = (isEnabled: boolean) =>
  act(() => useThemeStore.getState().actions.experimental__setDarkModeEnabled(isEnabled));

// Both settings are shared by the tests of this file, so a scale or switch left behind would
// decide the outcome of the next one.
afterEach(() => {
  jest.restoreAllMocks();
  act(() => overrideDevice({ fontScale: undefined }));
  switchDarkMode(false);
});

test.each([
  ['no provider', [], 'yelto'],
  ['the inner of two brands', ['dkm', 'pekto'], 'pekto'],
  ['a provider without a name inside a brand', ['dkm', undefined], 'yelto'],
])('%s decides the colours', (_, names, expected) => {
  const { result } = renderHook(useThemedStyles, { wrapper: inTheme(...names) });
  expect(result.current.themeName).toBe(expected);
  expect(result.current.theme.colors.colorPrimary500).toBe(
    brandThemes[expected as 'yelto'].colorPrimary500,
  );
});

test('a brand changes its primary scale, but no colour that has a role', () => {
  const { result } = renderHook(useColors, { wrapper: inTheme('dkm') });
  expect(result.current.colorPrimary500).toBe(dkmColors.colorPrimary500);
  // The role colours are spread after the brand's, so the brand's scale can't reach them.
  expect(result.current.featureCardIconColor).toBe(yeltoColors.colorPrimary500);
  expect(result.current).not.toHaveProperty('colorCommerce500');
});

test('an unknown brand gets the own colours; an empty name is a mistake of the caller', () => {
  // Every plain object inherits `constructor`, so a lookup with `in` would take it for a brand.
  // Only own keys count.
  const { result } = renderHook(useColors, { wrapper: inTheme('constructor') });
  expect(result.current.colorPrimary500).toBe(yeltoColors.colorPrimary500);

  jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(useColors, { wrapper: inTheme('') })).toThrow(
    'useThemeContext can only be used in components wrapped within ThemeProvider',
  );
});

test.each([
  [true, 'dark', true],
  [true, 'light', false],
  [false, 'dark', false],
] as const)('dark mode %p in a %s system: dark colours %p', (isEnabled, scheme, isDark) => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(scheme);
  const { result } = renderHook(() => useThemedStyles());
  switchDarkMode(isEnabled);
  expect(result.current.isDark).toBe(isDark);
  expect(result.current.theme.colors.colorNeutral999).toBe(
    isDark ? yeltoColors.white : yeltoColors.black,
  );
});

test('a style function runs again only when something it sees changes', () => {
  // `create` hands the function back, and the mock around it is made once. Both the memo and the
  // shared cache go by that identity.
  const createStyles = jest.fn(ThemedStyleSheet.create(() => ({ box: { flex: 1 } })));
  const { result, rerender } = renderHook(() => useThemedStyles(createStyles));
  const first = result.current;
  rerender();
  expect(result.current).toBe(first);
  expect(createStyles).toHaveBeenCalledTimes(1);

  act(() => overrideDevice({ fontScale: 1.6 }));
  expect(createStyles).toHaveBeenCalledTimes(2);
  expect(createStyles).toHaveBeenLastCalledWith(expect.anything(), false, {
    textSize: {
      fontScale: 1.6,
      isLargeTextUser: true,
      isMediumTextUser: false,
      isSmallTextUser: false,
    },
  });
});

// Both ends of the middle group belong to it: 1 and 1.5 are still medium.
test.each([
  [0.99, 'isSmallTextUser'],
  [1, 'isMediumTextUser'],
  [1.5, 'isMediumTextUser'],
  [1.51, 'isLargeTextUser'],
])('a font scale of %p: %s', (fontScale, group) => {
  const { result } = renderHook(() => useThemedStyles((_theme, _isDark, { textSize }) => textSize));
  act(() => overrideDevice({ fontScale }));
  // The style function returns the text size itself, so `styles` holds the scale beside three
  // flags. Keeping only the values that are `true` drops the number and shows that exactly one
  // group applies.
  expect(Object.entries(result.current.styles).filter(([, value]) => value === true)).toEqual([
    [group, true],
  ]);
});

test('a colour takes a new opacity, again and again; other forms are refused', () => {
  // An opacity above 1 is read as a percentage, so 70 and 0.7 give the same colour, and 1.5 below
  // means 0.015 rather than full opacity.
  const faded = colorWithOpacity(yeltoColors.black, 70);
  expect(colorWithOpacity(yeltoColors.black, 0.7)).toBe(faded);
  expect(colorWithOpacity(faded, 1.5).replaceAll(/\s+/g, ' ')).toBe('rgba(0, 0, 0, 0.015)');
  expect(() => colorWithOpacity('transparent')).toThrow('but got: transparent');
});
