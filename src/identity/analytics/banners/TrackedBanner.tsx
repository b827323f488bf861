/*
 * Draws a view that tells the impression clock of its screen whether it is in sight. While the
 * screen has focus it listens for the clock's signal, measures itself in the window and enters or
 * removes its id. The clock reads the entered ids 1000 ms after that signal, so the measurement,
 * which answers through a callback, has to be back by then.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useRef } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { TabBarHeightContext } from '@/navigation/tabs/tabBarHeight';
import type { Banner } from './bannerEvents';
import { useBannerTrackingContext } from './BannerTrackingContext';
import { isMinimumAreaInViewPort, VIEWABILITY_THRESHOLD } from './viewport';

/** A banner that counts as seen once all of it has been in sight for a while. */
export function TrackedBanner({ id, mbox, ...props }: Banner & ViewProps) {
  const { emitter, addVisibleBanner, removeVisibleBanner } = useBannerTrackingContext();
  // Outside a tab navigator there is no height, and nothing is taken off the window.
  const tabBarHeight = useContext(TabBarHeightContext) ?? 0;
  const view = useRef<ViewInstance>(null);

  useFocusEffect(
    useCallback(() => {
      const measure = () =>
        view.current?.measureInWindow((x, y, width, height) => {
          // The tab bar covers the bottom of the window: with a height of 844 and a bar of 50, a
          // banner has to end at 794 or higher.
          const isVisible = isMinimumAreaInViewPort({
            rect: { x1: x, x2: x + width, y1: y, y2: y + height },
            margins: { top: 0, right: 0, bottom: tabBarHeight, left: 0 },
            viewabilityTreshold: VIEWABILITY_THRESHOLD,
          });
          if (isVisible) addVisibleBanner({ id, mbox });
          else removeVisibleBanner({ id, mbox });
        });
      const subscription = emitter.addListener('measureVisibleBanners', measure);
      // Runs when the screen loses focus, the banner goes away or one of the values below changes.
      // Without it a hidden screen's banner would go on counting as visible.
      return () => {
        subscription.remove();
        removeVisibleBanner({ id, mbox });
      };
    }, [emitter, addVisibleBanner, removeVisibleBanner, id, mbox, tabBarHeight]),
  );

  // Android may leave a plain wrapper view out of the native tree, and then there would be nothing
  // to measure; `collapsable={false}` keeps it.
  return <View {...props} ref={view} collapsable={false} />;
}
