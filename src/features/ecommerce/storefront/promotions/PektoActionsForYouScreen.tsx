/*
 * Lists the promotions for the customer with sorting and filters. The chosen sort option and the
 * filters from the store go into usePektoActionsForYou, and its result goes on to PektoProductList
 * together with the sorting, so list and query work from one choice. The header gets the title and
 * a filter button.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { PektoFilterByPromoType } from '@/api/schema/enums';
import { usePromotionsNavHeader } from '@/features/products';
import { usePektoSortOrderBottomSheet } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { transformFilters } from '../filters/productFilters';
import { usePektoProductActiveFilters } from '../filters/productFilterStore';
import { useFilterButton } from '../filters/useFilterButton';
import { useFreshFilters } from '../filters/useFreshFilters';
import { PektoProductList } from '../lists/PektoProductList';
import { usePektoActionsForYou } from './usePektoActionsForYou';

export function PektoActionsForYouScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = useThemedStyles().theme;
  useFreshFilters(PektoFilterByPromoType.Yelto);
  const sorting = usePektoSortOrderBottomSheet();
  const activeFilters = usePektoProductActiveFilters();
  // firstPage is taken out so that it is not spread into the list's props. The memo keeps filterBy
  // the same object until the active filters change.
  const { firstPage: _firstPage, ...list } = usePektoActionsForYou({
    orderBy: sorting.selectedSort.sortOption,
    filterBy: useMemo(() => transformFilters(activeFilters), [activeFilters]),
  });

  const navButtons = useFilterButton({
    iconColor: colors.white,
    // Names three levels: the modal navigator, the filter navigator in it and the screen in that.
    // The term '*' is the one that pektoActionsForYouDocument searches with.
    onPress: () =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_PRODUCT_FILTER_NAVIGATOR',
        params: { screen: 'PEKTO_PRODUCT_FILTER_SEARCH_SCREEN', params: { searchTerm: '*' } },
      }),
  });
  const title = t('pekto:Promotions.ActionsForYou.FeatureTitle');
  usePromotionsNavHeader(useMemo(() => ({ title, navButtons }), [navButtons, title]));
  return (
    <PektoProductList
      {...list}
      {...sorting}
      emptyState={{
        icon: 'FunctionalDiscount',
        title: t('pekto:Promotions.ActionsForYou.EmptyState.Title'),
        body: t('pekto:Promotions.ActionsForYou.EmptyState.Body'),
      }}
      trackedProductList="actions for you"
    />
  );
}
