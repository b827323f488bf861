import { createContext, use, type ReactNode } from 'react';
import type { ThemeName } from './colorSets';

const DEFAULT_THEME_NAME = 'yelto' satisfies ThemeName;

const ThemeContext = createContext<string>(DEFAULT_THEME_NAME);

type ThemeProviderProps = {
  /** Without a name the app's own theme holds again, whatever brand is around. */
  theme?: ThemeName | (string & {}) | null;
  children?: ReactNode;
};

export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  return <ThemeContext value={theme ?? DEFAULT_THEME_NAME}>{children}</ThemeContext>;
}

export function useThemeContext(): string {
  const themeName = use(ThemeContext);
  if (!themeName)
    throw new Error('useThemeContext can only be used in components wrapped within ThemeProvider');
  return themeName;
}
