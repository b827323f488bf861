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
export { SearchTypes, UniversalSearchState } from './state/productSearchSlice';
export { useRecipesProductSearch } from './state/useProductSearch';
export { useFreshSearch } from './state/useFreshSearch';
export { useSearchHistory } from './history/useSearchHistory';
export { UniversalSearchHistoryView } from './history/UniversalSearchHistoryView';
export { SearchSuggestionsList } from './suggestions/SearchSuggestionsList';
export { ProductGenericTermListItem } from './termItem/ProductGenericTermListItem';
export {
  useDKMBarcodeScannerNavigation,
  useRiloBarcodeScannerNavigation,
  useTransversalBarcodeScannerNavigation,
} from './field/barcodeScannerNavigation';
export { useProductFilterContext } from './filters/useProductFilterContext';
export { useDKMInfiniteProductSearch } from './results/useDKMInfiniteProductSearch';
export { useRiloInfiniteProductSearch } from './secondBrand/useRiloInfiniteProductSearch';
export { AssortmentList, type AssortmentCategory } from './categories/AssortmentList';
export { SearchOverviewAssortmentView } from './categories/SearchOverviewAssortmentView';
export { LIST_ITEM_HEIGHT, MAX_PREVIEW_ITEMS } from './categories/previewSizes';
export { DKMProductsSwimlane } from './mainBrand/DKMProductsSwimlane';
export { useShopSelector, type SearchedShop } from './acrossBrands/useShopSelector';
export {
  FAVORITES_LIST_SORTING_OPTIONS,
  RILO_PRODUCTS_BASE_SORTING_OPTIONS,
  RILO_PRODUCTS_SORTING_OPTIONS,
} from './secondBrand/sortingOptions';
export { SearchResults } from './results/SearchResults';
export { useDKMProductResults } from './results/useDKMProductResults';
export { usePektoProductBoostData } from './webShop/usePektoProductBoostData';
export { usePektoSortOrderBottomSheet } from './webShop/usePektoSortOrderBottomSheet';
export { pektoBoostedProductSearchBySearchTermDocument } from './operations';
