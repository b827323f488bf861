/*
 * Carries one row's merged options and shared values down to the grounds beneath it, which can
 * then follow the drag without the row being drawn again.
 */
import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { MergedSwipeableOptions } from './swipeableOptions';

type SwipeableState = {
  options: MergedSwipeableOptions;
  isActive: SharedValue<boolean>;
  /** Positive to the right. */
  translationX: SharedValue<number>;
};

export const SwipeableContext = createContext<SwipeableState | undefined>(undefined);

/**
 * Throws outside a row, where a ground would have no movement to follow.
 */
export function useSwipeable() {
  const state = use(SwipeableContext);
  if (!state) throw new Error('useSwipeable must be used within a SwipeableContext.Provider');
  return state;
}
