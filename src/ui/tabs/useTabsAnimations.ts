import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useA11yStore } from '@/app/device/useA11yStore';

type TabsAnimation = {
  /** How far the pages are scrolled, in points. */
  scrollX: SharedValue<number>;
  numberOfTabs: number;
  /** Counted from 1. Places the indicator for customers who want less motion. */
  activeTabIndex?: number;
};

/** Keeps the indicator under the page that shows, and between two tabs while a finger is between two pages. */
export function useTabsAnimations({ scrollX, numberOfTabs, activeTabIndex = 0 }: TabsAnimation) {
  const { width } = useWindowDimensions();
  const isStill = useA11yStore((device) => device.reduceMotionEnabled);
  const indicatorStyle = useAnimatedStyle(() => {
    const pagesX = isStill ? (activeTabIndex - 1) * width : scrollX.get();
    return { width: width / numberOfTabs, transform: [{ translateX: pagesX / numberOfTabs }] };
  }, [isStill, activeTabIndex, numberOfTabs, scrollX, width]);
  return { indicatorStyle };
}
