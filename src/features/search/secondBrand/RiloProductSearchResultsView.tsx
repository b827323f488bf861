/*
 * Shows the products found for one term, with a button to sort them and a way back when nothing
 * was found. The chosen sort order feeds the query, so choosing another in the sheet changes the
 * variables of the search. The rows also need the customer's list id, which arrives on its own;
 * until then they stay blank even if products are there. Opening a row leads to the product's
 * detail screen.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { ListSubTypeV2, SortOption } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { type ListableProduct, RiloProductsListItem, useRiloListId } from '@/features/lists';
import { RiloTransversalYeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { SearchResults } from '../results/SearchResults';
import { useSortOrderBottomSheet } from '../sorting/useSortOrderBottomSheet';
import { GenericTermListItem } from '../termItem/GenericTermListItem';
import {
  RILO_PRODUCTS_BASE_SORTING_OPTIONS,
  RILO_PRODUCTS_SORTING_OPTIONS,
} from './sortingOptions';
import { useRiloInfiniteProductSearch } from './useRiloInfiniteProductSearch';

type RiloProductSearchResultsViewProps = {
  searchTerm: string;
  showPromotionsOnly?: boolean;
  /** Leads back to the field: this brand has no assortment to look through. */
  onSearchAgain: () => void;
};

/**
 * Kept outside the component, so the rows get the same object at each render.
 */
const TRACKING = { list: 'search results' };
/**
 * One object for all renders: a literal inside the component would be a new filter each time to
 * whatever compares by reference.
 */
const NO_FILTER = {};

/** What the second brand has found. */
export const RiloProductSearchResultsView = memo(function RiloProductSearchResultsView({
  searchTerm,
  showPromotionsOnly,
  onSearchAgain,
}: RiloProductSearchResultsViewProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet({
    productBaseSortOptions: RILO_PRODUCTS_BASE_SORTING_OPTIONS,
    productSortOptions: RILO_PRODUCTS_SORTING_OPTIONS,
  });
  // Splits the choice in two: the option and its order go to the query, while the rest, a title
  // and the accessibility texts, goes to the sort button as it is.
  const { sortOption, sortOrder, ...sortButton } = selectedSort;
  const { data: listId } = useRiloListId();
  const search = useRiloInfiniteProductSearch({
    variables: {
      searchTerm,
      sortOption,
      sortOrder,
      includePreferenceFilter: false,
      filter: NO_FILTER,
      inActions: showPromotionsOnly,
    },
  });
  // Turns the search item into the product type that the detail screen is given. Depends on
  // `navigation` alone, so `renderProduct` isn't made anew because of it.
  const openProduct = useCallback(
    ({ product }: { product: ListableProduct }) =>
      navigation.navigate('RILO_PRODUCT_DETAIL_SCREEN', {
        product: RiloTransversalYeltoBasicProduct.fromProductSearchItem(product),
        trackingName: getPageName('RILO_PRODUCT_DETAIL_SCREEN', product.description),
      }),
    [navigation],
  );
  // Gives null while the list id is missing, since a row can't do without it. The id is among the
  // dependencies, so its arrival makes a new function and the rows can appear. A score label shows
  // only while the list is sorted by that score: by NutriScore, the rows have that label and not
  // the EcoScore one.
  const renderProduct = useCallback(
    (product: ListableProduct, index: number) =>
      listId ? (
        <RiloProductsListItem
          product={product}
          index={index}
          listId={listId}
          onItemPress={openProduct}
          tracking={TRACKING}
          showEcoScoreLabel={sortOption === SortOption.EcoScore}
          showNutriScoreLabel={sortOption === SortOption.NutriScore}
        />
      ) : null,
    [listId, openProduct, sortOption],
  );
  // The sort button is withheld while there are no products. Its `onPress` is wrapped because
  // `showSortOrderBottomSheet` takes an optional callback: passed directly, it would receive the
  // press event and try to call that once an option is chosen.
  return (
    <SearchResults
      search={search}
      renderProduct={renderProduct}
      termItem={
        <GenericTermListItem
          searchValue={searchTerm}
          listId={listId}
          listSubType={ListSubTypeV2.Rilo}
        />
      }
      buttonProps={
        search.products.length > 0
          ? { ...sortButton, onPress: () => showSortOrderBottomSheet() }
          : undefined
      }
      empty={
        <EmptyState
          icon="FunctionalSearchQuestion"
          title={t('rilo:Stores.Assortment.Search.EmptyState.HeroMessage')}
          body={t('rilo:Stores.Assortment.Search.EmptyState.BodyCopy')}
        >
          <Button.Tertiary
            title={t('rilo:Stores.Assortment.Search.EmptyState.SecondaryButton')}
            testID={makeTestID('searchAssortmentButton')}
            onPress={onSearchAgain}
          />
        </EmptyState>
      }
    />
  );
});
