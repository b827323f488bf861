import { SortOption } from '@/api/schema/enums';
import {
  FAVORITES_DKM_LIST_SORTING_OPTIONS,
  PRODUCTS_BASE_SORTING_OPTIONS,
  PRODUCTS_SORTING_OPTIONS,
} from '../sorting/sortingOptions';

/** The second brand sorts as the main brand does, but not by category. */
export const RILO_PRODUCTS_BASE_SORTING_OPTIONS = PRODUCTS_BASE_SORTING_OPTIONS;
export const RILO_PRODUCTS_SORTING_OPTIONS = PRODUCTS_SORTING_OPTIONS.filter(
  ({ sortOption }) => sortOption !== SortOption.Category,
);
export const FAVORITES_LIST_SORTING_OPTIONS = FAVORITES_DKM_LIST_SORTING_OPTIONS;
