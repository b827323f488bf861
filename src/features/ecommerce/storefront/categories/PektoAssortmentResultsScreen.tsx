/*
 * Lists the products of one category, sorted and filtered as the customer wishes, with a filter
 * button in the header. The route says which category and whether only promotions count. Sorting
 * and active filters feed the product query, whose result goes to the list and also decides
 * whether the filter button is worth showing.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { PektoFilterByPromoType } from '@/api/schema/enums';
import {
  PektoShopSelection,
  usePektoBasketContextHasShopSelected,
} from '@/features/ecommerce/basket';
import { usePektoSortOrderBottomSheet } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { transformFilters } from '../filters/productFilters';
import { usePektoProductActiveFilters } from '../filters/productFilterStore';
import { useFilterButton } from '../filters/useFilterButton';
import { useFreshFilters } from '../filters/useFreshFilters';
import { PektoProductList } from '../lists/PektoProductList';
import { usePektoProductsByCategory } from './usePektoProductsByCategory';

/** All products of a category. */
export function PektoAssortmentResultsScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const {
    categoryId,
    name,
    isIntermediateCategory = false,
    showPromotionsOnly = false,
  } = useRoute<RouteProp<RouteParameters, 'PEKTO_ASSORTMENT_RESULTS_SCREEN'>>().params;
  // With promotions only, the filters are given the promotion type All to start from; otherwise
  // nothing.
  useFreshFilters(showPromotionsOnly ? PektoFilterByPromoType.All : undefined);
  const sorting = usePektoSortOrderBottomSheet();
  const hasShop = usePektoBasketContextHasShopSelected();
  const activeFilters = usePektoProductActiveFilters();
  // Memoized so that the query gets the same object until the active filters change.
  const filterBy = useMemo(() => transformFilters(activeFilters), [activeFilters]);
  // The first page is taken out, so that it isn't spread into the product list with the rest.
  const { firstPage: _firstPage, ...list } = usePektoProductsByCategory({
    categoryId,
    isIntermediateCategory,
    showPromotionsOnly,
    orderBy: sorting.selectedSort.sortOption,
    filterBy,
  });

  // With a shop, no products and no filters the button is hidden once loading is done. With
  // filters set it stays at 0 products, or the customer couldn't loosen them again. Without a shop
  // it is never shown.
  const navButtons = useFilterButton({
    // It stays while other results are on their way, and when the filters leave none.
    isShown: hasShop && (list.isLoading || list.products.length > 0 || Boolean(filterBy)),
    onPress: () =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_PRODUCT_FILTER_NAVIGATOR',
        params: {
          screen: 'PEKTO_PRODUCT_FILTER_ASSORTMENT_SCREEN',
          params: { categoryId, isIntermediateCategory },
        },
      }),
  });
  // An empty name falls back to the general title too, because of ||.
  const title = name || t('pekto:Assortment.FeatureTitle');
  // The header options keep their identity until the title or the buttons change, which spares the
  // header needless updates.
  useNavHeader(useMemo(() => ({ title, navButtons }), [navButtons, title]));

  // Only a prefix: .Title and .Body are added below, so both texts must exist under each of the
  // two.
  const empty = showPromotionsOnly
    ? 'pekto:Assortment.PromotionsOnly.EmptyState'
    : 'pekto:Assortment.EmptyState';
  return (
    <PektoShopSelection>
      <PektoProductList
        {...list}
        {...sorting}
        emptyState={{ title: t(`${empty}.Title`), body: t(`${empty}.Body`) }}
        trackedProductList="assortment overview"
      />
    </PektoShopSelection>
  );
}
