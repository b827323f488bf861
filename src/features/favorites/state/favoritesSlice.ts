/*
 * Keeps the chosen sort option in the app's store as a plain number that starts at 0; a reset puts
 * the same 0 back.
 */
import type { SliceCreator } from '@/app/store/slice';

export type FavoritesSlice = {
  /** Which of the sort options is chosen. */
  sortingFavoriteOptionIndex: number;
  setFavoriteSortingOptionIndex(index: number): void;
  resetFavoritesSlice(): void;
};

export const favoritesSlice: SliceCreator<FavoritesSlice> = (set) => ({
  sortingFavoriteOptionIndex: 0,
  setFavoriteSortingOptionIndex: (sortingFavoriteOptionIndex) =>
    set({ sortingFavoriteOptionIndex }),
  resetFavoritesSlice: () => set({ sortingFavoriteOptionIndex: 0 }),
});
