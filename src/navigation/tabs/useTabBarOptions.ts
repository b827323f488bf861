import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useEffect, useMemo, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useIsBottomTabBarVisible } from '@/app/store/useUi';
import { FontStyles } from '@/theme/fontStyles';
import { useThemedStyles } from '@/theme/themedStyles';
import { useIsKeyboardShown } from './useIsKeyboardShown';
import { useTabBarHeight } from './useTabBarHeight';

const SLIDE_MS = 250;

/** The screen gets the bar's room as soon as the bar starts to leave, and gives it back once the bar is there again. */
type Phase = 'inPlace' | 'sliding' | 'gone';

/** How the bar looks, and how it slides away for screens that want the full height and for the keyboard. */
export function useTabBarOptions(): BottomTabNavigationOptions {
  const { spacing } = useThemedStyles().theme;
  const height = useTabBarHeight();
  const isWanted = useIsBottomTabBarVisible();
  const isKeyboardShown = useIsKeyboardShown();
  const { phase, visibility } = useSliding(isWanted && !isKeyboardShown);

  return useMemo(
    () => ({
      headerShown: false,
      tabBarHideOnKeyboard: true,
      tabBarLabelStyle: FontStyles.fontStyleLabel,
      tabBarItemStyle: { margin: spacing.xs },
      tabBarStyle: {
        height,
        position: phase === 'inPlace' ? 'relative' : 'absolute',
        // What has slid out of sight is out of the keyboard's reach too.
        display: phase === 'gone' ? 'none' : 'flex',
        transform: [
          { translateY: visibility.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
        ],
      },
    }),
    [spacing, height, phase, visibility],
  );
}

function useSliding(isWanted: boolean) {
  const [visibility] = useState(() => new Animated.Value(isWanted ? 1 : 0));
  const [isResting, setIsResting] = useState(true);
  const [lastWanted, setLastWanted] = useState(isWanted);
  if (lastWanted !== isWanted) {
    setLastWanted(isWanted);
    setIsResting(false);
  }

  useEffect(() => {
    Animated.timing(visibility, {
      toValue: isWanted ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => {
      if (finished) setIsResting(true);
    });
  }, [isWanted, visibility]);

  const phase: Phase = isResting ? (isWanted ? 'inPlace' : 'gone') : 'sliding';
  return { phase, visibility };
}
