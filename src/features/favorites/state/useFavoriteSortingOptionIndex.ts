import { useStore } from '@/app/store/useStore';

/** One choice for the lists of both store brands. */
export const useFavoriteSortingOptionIndex = () => ({
  sortingFavoriteOptionIndex: useStore((state) => state.sortingFavoriteOptionIndex),
  setFavoriteSortingOptionIndex: useStore((state) => state.setFavoriteSortingOptionIndex),
});
