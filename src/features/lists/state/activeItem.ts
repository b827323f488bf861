import { useStore } from '@/app/store/useStore';

/** Whether this row's amount is being edited. Only the rows whose answer changes are drawn again. */
export const useShoppingListsIsActiveItemId = (id?: string | null) =>
  useStore(({ activeItemId }) => activeItemId !== null && activeItemId === id);

export const useShoppingListsActiveItemScrollIndex = () =>
  useStore(({ activeItemScrollIndex }) => activeItemScrollIndex);

export const useShoppingListsActiveItemActions = () =>
  useStore((app) => ({
    setActiveItemId: app.setActiveItemId,
    setActiveItemScrollIndex: app.setActiveItemScrollIndex,
    resetActiveItemId: app.resetActiveItemId,
    resetActiveItemScrollIndex: app.resetActiveItemScrollIndex,
    resetShoppingListsSlice: app.resetShoppingListsSlice,
  }));
