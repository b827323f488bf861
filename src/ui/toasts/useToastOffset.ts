import { useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsBottomTabBarVisible } from '@/app/store/useUi';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { isModalNavigator } from '@/navigation/navigationState';
import { useTabBarHeight } from '@/navigation/tabs/useTabBarHeight';

/** How far a toast stays from the bottom edge, so that it covers neither tabs nor the device's own bar. */
export function useToastOffset(offset = 0): number {
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useTabBarHeight();
  const isTabBarVisible = useIsBottomTabBarVisible();
  const isModalOpen = useIsModalStackOpen();
  if (offset > 0) return offset;
  if (isModalOpen) return bottom;
  return isTabBarVisible ? tabBarHeight : 0;
}

const onStateChange = (listener: () => void) =>
  UNSAFE_NAV_REF_STATIC.addListener('state', listener);

const isModalStackOpen = () =>
  UNSAFE_NAV_REF_STATIC.isReady() &&
  (UNSAFE_NAV_REF_STATIC.getRootState()?.routes.some(isModalNavigator) ?? false);

/** From outside of the screens, where the library's own hook knows nothing. */
const useIsModalStackOpen = () => useSyncExternalStore(onStateChange, isModalStackOpen);
