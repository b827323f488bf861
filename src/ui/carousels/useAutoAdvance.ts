import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { FlatListProps } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

type AutoAdvance = {
  data: readonly unknown[] | undefined;
  interval: number;
  /** Stands still as long as the customer holds a banner, or wants less motion. */
  isPaused?: boolean;
  scrollTo: (index: number) => void;
};

type ViewableItemsChanged = NonNullable<FlatListProps<unknown>['onViewableItemsChanged']>;

/** Goes on to the next banner once the same one has been active for the whole interval, and after the last to the first. */
export function useAutoAdvance({ data, interval, isPaused = false, scrollTo }: AutoAdvance) {
  const [lastActive, setActive] = useState(0);
  const count = data?.length ?? 0;
  // Banners may have gone since.
  const active = Math.max(0, Math.min(lastActive, count - 1));

  const goTo = useEffectEvent((index: number) => {
    scrollTo(index);
    setActive(index);
  });
  useEffect(() => {
    if (isPaused || !data || data.length < 2) return;
    const next = active + 1 < data.length ? active + 1 : 0;
    const timer = setTimeout(() => goTo(next), interval);
    return () => clearTimeout(timer);
  }, [data, interval, isPaused, active]);

  const activeIndex = useSharedValue(active);
  useEffect(() => activeIndex.set(active), [active, activeIndex]);

  const onViewableItemsChanged = useCallback<ViewableItemsChanged>(({ viewableItems }) => {
    // Between two banners none covers half of the list: the old one stays active.
    const index = viewableItems[0]?.index;
    if (index != null) setActive(index);
  }, []);

  return { activeIndex, onViewableItemsChanged };
}
