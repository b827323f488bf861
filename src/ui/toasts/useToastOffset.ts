import { useContext, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsBottomTabBarVisible } from '@/app/store/useUi';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { isModalNavigator } from '@/navigation/navigationState';
import { LOGIN } from '@/navigation/routes';
import { useTabBarHeight } from '@/navigation/tabs/useTabBarHeight';
import { WindowContext } from './toastStore';

/** How far a toast stays from the bottom edge, so that it covers neither tabs nor the device's own bar. */
export function useToastOffset(offset = 0): number {
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useTabBarHeight();
  const isTabBarVisible = useIsBottomTabBarVisible();
  const areTabsAway = useSyncExternalStore(onStateChange, readAreTabsAway);
  const isWindow = useContext(WindowContext);
  if (offset > 0) return offset;
  if (areTabsAway || isWindow) return bottom;
  return isTabBarVisible ? tabBarHeight : 0;
}

const onStateChange = (listener: () => void) =>
  UNSAFE_NAV_REF_STATIC.addListener('state', listener);

/** From outside of the screens, where the library's own hook knows nothing. */
const readAreTabsAway = () =>
  UNSAFE_NAV_REF_STATIC.isReady() &&
  (UNSAFE_NAV_REF_STATIC.getRootState()?.routes.some(
    (route) => isModalNavigator(route) || route.name === LOGIN,
  ) ??
    false);
