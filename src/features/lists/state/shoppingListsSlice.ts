import type { SliceCreator } from '@/app/store/slice';

type ActiveItem = {
  /** The row whose amount is being edited: one at a time. */
  activeItemId: string | null;
  /** Where that row stands in its list, so that the keyboard doesn't cover it; -1 is the first row too. */
  activeItemScrollIndex: number | null;
};

export type ShoppingListsSlice = ActiveItem & {
  setActiveItemId(id: string): void;
  setActiveItemScrollIndex(index: number): void;
  resetActiveItemId(): void;
  resetActiveItemScrollIndex(): void;
  resetShoppingListsSlice(): void;
};

const INITIAL_STATE: ActiveItem = { activeItemId: null, activeItemScrollIndex: null };

export const shoppingListsSlice: SliceCreator<ShoppingListsSlice> = (set) => ({
  ...INITIAL_STATE,
  setActiveItemId: (activeItemId) => set({ activeItemId }),
  setActiveItemScrollIndex: (activeItemScrollIndex) => set({ activeItemScrollIndex }),
  resetActiveItemId: () => set({ activeItemId: null }),
  resetActiveItemScrollIndex: () => set({ activeItemScrollIndex: null }),
  resetShoppingListsSlice: () => set(INITIAL_STATE),
});
