import { useEffect, useRef, useState } from 'react';
import { Platform, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { createStore, type StoreApi } from 'zustand';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A store of its own: when the button shrinks, the list isn't drawn again in the middle of its scrolling. */
export type FabExpansion = StoreApi<{ isExpanded: boolean }>;

type Limits = {
  /** Below this offset the button makes way for the list. */
  collapseOffset?: number;
  /** It grows again where the list rests above this one. */
  expandOffset?: number;
};

/** A browser doesn't tell when scrolling has ended: this long without an event means it has. */
const REST_TIME = 120;

/** The floating button of a list shrinks when the customer scrolls down, and grows once the list rests at its top. */
export function useFabExpansion({ collapseOffset = 20, expandOffset = 1 }: Limits = {}) {
  const [expansion] = useState<FabExpansion>(() => createStore(() => ({ isExpanded: true })));
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  const rest = (offset: number) => {
    if (offset < expandOffset) expansion.setState({ isExpanded: true });
  };
  return {
    expansion,
    onScroll({ nativeEvent }: ScrollEvent) {
      const offset = nativeEvent.contentOffset.y;
      if (offset > collapseOffset) expansion.setState({ isExpanded: false });
      if (Platform.OS !== 'web') return;
      clearTimeout(restTimer.current);
      restTimer.current = setTimeout(() => rest(offset), REST_TIME);
    },
    onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => rest(nativeEvent.contentOffset.y),
  };
}
