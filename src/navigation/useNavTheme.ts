/*
 * Maps the app's own theme onto React Navigation's, keeping the library's defaults for whatever
 * isn't replaced. The memo keeps the theme object the same until the app theme or its dark flag
 * changes.
 */
import { DefaultTheme, type Theme } from '@react-navigation/native';
import { useMemo } from 'react';
import { useThemedStyles } from '@/theme/themedStyles';

export function useNavTheme(): Theme {
  const { theme, isDark } = useThemedStyles();
  return useMemo(() => {
    const { colors } = theme;
    return {
      ...DefaultTheme,
      dark: isDark,
      colors: {
        ...DefaultTheme.colors,
        primary: colors.colorPrimary500,
        background: colors.colorNeutral100,
        border: colors.colorNeutral200,
        text: colors.colorNeutral800,
        card: isDark ? colors.colorNeutral200 : colors.colorNeutral000,
      },
    };
  }, [theme, isDark]);
}
