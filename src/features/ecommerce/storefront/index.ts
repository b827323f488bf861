export { usePektoServiceCostActions } from './data/usePektoServiceCostActions';
export { useShowDeliveryCostActions } from './data/useShowDeliveryCostActions';
export { getPektoProductDefaultQuantity } from './domain/defaultQuantity';
export { containsOnlineOnlyPromo, findFreeProductPromo } from './domain/promotionFinders';
export { useProductBadges } from './badges/useProductBadges';
export {
  useIsPektoFilterActive,
  usePektoProductActiveFilters,
  usePektoProductActiveNumberOfFiltersEnabled,
  usePektoProductFilterActions,
  usePektoProductFilters,
  usePektoProductFilterStore,
  usePektoProductNumberOfFiltersEnabled,
  usePektoProductPromoTypeFilter,
} from './filters/productFilterStore';
export {
  createFiltersToTrack,
  getFilterName,
  PEKTO_ECO_SCORE_FILTER,
  PEKTO_NUTRI_SCORE_FILTER,
  type ProductFilters,
  transformFilters,
} from './filters/productFilters';
export { PektoProductList, type PektoProductListProps } from './lists/PektoProductList';
export {
  PektoProductsSwimlane,
  type PektoProductsSwimlaneProps,
} from './lists/PektoProductsSwimlane';
export { PektoActionProductButton } from './tiles/PektoActionProductButton';
export { PektoProductComment } from './tiles/PektoProductComment';
export { PektoProductsListItem } from './tiles/PektoProductsListItem';
export { PektoProductTile, type PektoProductTileProps } from './tiles/PektoProductTile';
export { PektoProductTilesProvider, usePektoProductTiles } from './tiles/PektoProductTilesProvider';
export { PektoReadOnlyProductTile } from './tiles/PektoReadOnlyProductTile';
export { trackPektoProductClick } from './tiles/trackPektoProductClick';
export { useProductComment } from './tiles/useProductComment';
export { usePektoProductTile } from './tiles/usePektoProductTile';
export { getPektoCategoryIcon } from './categories/categoryIcons';
export { usePektoProductCategories } from './categories/usePektoProductCategories';
export { usePektoProductsByCategory } from './categories/usePektoProductsByCategory';
export { useProductPages as usePektoProductPages } from './data/useProductPages';
export { PektoShopSearchbar } from './search/PektoShopSearchbar';
export { PektoCostActionTypes } from './costActions/costActionKinds';
export { PektoCostActionsSwimlane } from './costActions/PektoCostActionsSwimlane';
export { usePektoHomeDeliveryCostActions } from './data/usePektoHomeDeliveryCostActions';
export { usePektoActionsForYou } from './promotions/usePektoActionsForYou';
export { type ChosenAmounts, PektoAlternativesList } from './lists/PektoAlternativesList';
export { usePektoFrequentlyPurchasedProducts } from './data/usePektoFrequentlyPurchasedProducts';
export { usePektoProductsByCommercialArticleNumber } from './landing/usePektoProductsByCommercialArticleNumber';
export { isPektoWelcomeDue } from './welcome/isPektoWelcomeDue';
export { usePektoLastOrderProducts } from './data/usePektoLastOrderProducts';
export { usePektoMarketingLists } from './data/usePektoMarketingLists';
export { pektoProductsByCategoryIdDocument } from './operations';
export { useFilterButton } from './filters/useFilterButton';
export { useFreshFilters } from './filters/useFreshFilters';
