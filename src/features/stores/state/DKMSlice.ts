import type { SliceCreator } from '@/app/store/slice';
import {
  EMPTY_CONVERSION,
  type ListConversion,
  swapItem,
  type SwappedItem,
  updateItem,
  type UpdatedItem,
  withoutItem,
} from '../domain/listConversion';

type DKMState = {
  /** Of customers without an account; the others' preferred store is kept by the server. */
  preferredStoreID: string | null;
  preferredStoreName: string | null;
  /** The second brand's field of this name is the same one: both brands' lists are sorted alike. */
  sortingOptionIndex: number;
  /** Notices of the brand that the customer has closed. */
  shownAEMNotifications: string[];
  /** The web shop's field of this name is the same one. */
  isOnboardingCompleted: boolean;
  isAEMOnboardingCompleted: boolean;
  /** What the customer wanted to do before a store had to be chosen. */
  onboardingCompletedCallback: (() => void) | null;
  /** A list of all shops on its way to becoming a list of this brand. */
  transversalListConversion: ListConversion;
  hasClosedRecycleBagBanner: boolean;
};

export type DKMSlice = DKMState & {
  setPreferredStore(id: string | null, name: string | null): void;
  setSortingOptionIndex(index: number): void;
  setShownAEMNotification(uuid: string): void;
  setIsOnboardingCompleted(isCompleted: boolean): void;
  setIsAEMOnboardingCompleted(isCompleted: boolean): void;
  setOnboardingCompletedCallback(callback: (() => void) | null): void;
  setHasClosedRecycleBagBanner(hasClosed: boolean): void;
  setTransversalConversionItems(items: Partial<ListConversion>): void;
  swapTransversalConversionItem(swap: SwappedItem): void;
  deleteTransversalConversionItem(item: { listItemId: string }): void;
  updateTransversalConversionItem(update: UpdatedItem): void;
  resetDKMSlice(): void;
};

const INITIAL_STATE: DKMState = {
  preferredStoreID: null,
  preferredStoreName: null,
  sortingOptionIndex: 2,
  shownAEMNotifications: [],
  isOnboardingCompleted: false,
  isAEMOnboardingCompleted: false,
  onboardingCompletedCallback: null,
  transversalListConversion: EMPTY_CONVERSION,
  hasClosedRecycleBagBanner: false,
};

export const DKMSlice: SliceCreator<DKMSlice> = (set) => {
  const convert = (change: (conversion: ListConversion) => ListConversion) =>
    set((state) => ({ transversalListConversion: change(state.transversalListConversion) }));
  return {
    ...INITIAL_STATE,
    setPreferredStore: (preferredStoreID, preferredStoreName) =>
      set({ preferredStoreID, preferredStoreName }),
    setSortingOptionIndex: (sortingOptionIndex) => set({ sortingOptionIndex }),
    setShownAEMNotification: (uuid) =>
      set(({ shownAEMNotifications }) => ({
        shownAEMNotifications: [...shownAEMNotifications, uuid],
      })),
    setIsOnboardingCompleted: (isOnboardingCompleted) => set({ isOnboardingCompleted }),
    setIsAEMOnboardingCompleted: (isAEMOnboardingCompleted) => set({ isAEMOnboardingCompleted }),
    setOnboardingCompletedCallback: (onboardingCompletedCallback) =>
      set({ onboardingCompletedCallback }),
    setHasClosedRecycleBagBanner: (hasClosedRecycleBagBanner) => set({ hasClosedRecycleBagBanner }),
    setTransversalConversionItems: (items) =>
      convert((conversion) => ({ ...conversion, ...items })),
    swapTransversalConversionItem: (swap) => convert((conversion) => swapItem(conversion, swap)),
    deleteTransversalConversionItem: ({ listItemId }) =>
      convert((conversion) => withoutItem(conversion, listItemId)),
    updateTransversalConversionItem: (update) =>
      convert((conversion) => updateItem(conversion, update)),
    resetDKMSlice: () => set(INITIAL_STATE),
  };
};
