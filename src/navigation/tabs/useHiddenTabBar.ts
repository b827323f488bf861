import { useEffect } from 'react';
import { useSetIsBottomTabBarVisible } from '@/app/store/useUi';

/** For screens that need the whole display, as long as they are there. */
export function useHiddenTabBar() {
  const setIsVisible = useSetIsBottomTabBarVisible();
  useEffect(() => {
    setIsVisible(false);
    return () => setIsVisible(true);
  }, [setIsVisible]);
}
