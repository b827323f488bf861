import { type ComponentProps, createContext, use } from 'react';
import type Animated from 'react-native-reanimated';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';

export type StickyHeaderState = {
  /** By which the list's content has to start lower. 0 until the header has been measured. */
  headerHeight: number;
  setHeaderHeight: (height: number) => void;
  /** Where in the header the block begins that stays. */
  stickyPosition: number;
  setStickyPosition: (position: number) => void;
  /** Brings the whole header back, as at the top of a list. */
  resetScroll: () => void;
  /** For the list. */
  scrollHandler: ScrollHandlerProcessed;
  headerStyle: ComponentProps<typeof Animated.View>['style'];
};

export const StickyHeaderContext = createContext<StickyHeaderState | undefined>(undefined);

export function useStickyHeader(): StickyHeaderState {
  const state = use(StickyHeaderContext);
  if (!state) throw new Error('Wrap your components tree with a StickyHeaderProvider component');
  return state;
}
