import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import { Platform, StatusBar } from 'react-native';
import { useStatusBarBackgroundStore } from './StatusBarBackground';
import { useThemedStyles } from './themedStyles';

export type StatusBarStyle = 'default' | 'light-content' | 'dark-content';

export type StatusBarForm = {
  style: StatusBarStyle;
  backgroundColorAndroid: string;
  /** The app draws under the bar. */
  isTranslucent?: boolean;
};

type StatusBarOptions = {
  isTranslucent?: boolean;
  /** Behind the icons. Without it the bar has the ground of the screen. */
  backgroundColorAndroid?: string;
};

export function setStatusBarToCustom({
  style,
  backgroundColorAndroid,
  isTranslucent = false,
}: StatusBarForm): void {
  StatusBar.setBarStyle(style);
  if (Platform.OS === 'android') {
    useStatusBarBackgroundStore.setState({ color: backgroundColorAndroid, isTranslucent });
  }
}

export function useStatusBar({ isTranslucent = false }: StatusBarOptions = {}) {
  const { isDark } = useThemedStyles();
  const backgroundColorAndroid = useBarBackground(isTranslucent);

  const setStatusBarToDefault = useCallback(
    () =>
      setStatusBarToCustom({
        style: isDark ? 'light-content' : 'dark-content',
        backgroundColorAndroid,
        isTranslucent,
      }),
    [isDark, backgroundColorAndroid, isTranslucent],
  );
  return useMemo(() => ({ setStatusBarToDefault, setStatusBarToCustom }), [setStatusBarToDefault]);
}

/** Light icons while the screen that calls it has focus. */
export const useLightStatusBar = (options?: StatusBarOptions) =>
  useFocusedStatusBar('light-content', options);

/** Dark icons while the screen that calls it has focus. */
export const useDarkStatusBar = (options?: StatusBarOptions) =>
  useFocusedStatusBar('dark-content', options);

function useFocusedStatusBar(
  style: StatusBarStyle,
  { isTranslucent = false, backgroundColorAndroid: ownBackground }: StatusBarOptions = {},
) {
  const { setStatusBarToDefault } = useStatusBar({ isTranslucent });
  const defaultBackground = useBarBackground(isTranslucent);
  const backgroundColorAndroid = ownBackground ?? defaultBackground;
  const forms = useMemo(
    () => ({
      applyOwn: () => setStatusBarToCustom({ style, backgroundColorAndroid, isTranslucent }),
      applyDefault: setStatusBarToDefault,
    }),
    [style, backgroundColorAndroid, isTranslucent, setStatusBarToDefault],
  );
  const latestForms = useRef(forms);
  useLayoutEffect(() => {
    latestForms.current = forms;
  }, [forms]);

  useFocusEffect(
    useCallback(() => {
      // The screen that is left resets the bar in the same turn, so this one has to come after it.
      const timer = setTimeout(forms.applyOwn, 0);
      return () => {
        clearTimeout(timer);
        latestForms.current.applyDefault();
      };
    }, [forms]),
  );
}

function useBarBackground(isTranslucent: boolean): string {
  const { colors } = useThemedStyles().theme;
  return isTranslucent ? colors.transparent : colors.colorNeutral000;
}
