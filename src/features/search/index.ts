export {
  FAVORITES_DKM_LIST_SORTING_OPTIONS,
  PRODUCTS_BASE_SORTING_OPTIONS,
  PRODUCTS_PRICING_SORTING_OPTIONS,
  PRODUCTS_SORTING_OPTIONS,
  PROMO_SORTING_OPTIONS,
  type SortingOption,
} from './sorting/sortingOptions';
export { useSortOrderBottomSheet } from './sorting/useSortOrderBottomSheet';
export { getCategoryIcon } from './categories/categoryIcons';
export {
  type ProductCategory,
  ProductCategoryType,
  useProductCategories,
} from './categories/useProductCategories';
