/*
 * Connects the search across brands with the shared results list. The current term feeds the
 * query, and its products are drawn as tiles that receive the list for which the search was
 * opened. The typed term is offered as an item for that same list, so both ways of adding end up
 * in one place.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ListableProduct } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from '@/ui/states/EmptyState';
import { SearchResults } from '../results/SearchResults';
import { SearchTypes } from '../state/productSearchSlice';
import { useProductSearchBelow } from '../state/useProductSearch';
import { TransversalGenericTermListItem } from '../termItem/TransversalGenericTermListItem';
import { TransversalSearchTransversalResult } from './TransversalSearchTransversalResult';
import { SEARCH_TEXTS } from '../views/searchTexts';
import { useListToFill } from './useListToFill';
import { useTransversalInfiniteProductSearch } from './useTransversalInfiniteProductSearch';

/**
 * These are translation keys rather than texts, so reading them once at load is enough: t
 * translates them at render.
 */
const { noMatchesTitle, noMatchesBody } = SEARCH_TEXTS[SearchTypes.TransversalProductSearch];

/** Products of all brands, for the customer's own lists and the web shop's basket. */
export function TransversalSearchTransversalResultsView() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const listId = useListToFill();
  const { searchTerm, searchMethod, searchSuggestion, searchTermUnaltered } = useProductSearchBelow(
    SearchTypes.TransversalProductSearch,
  );
  // The method and the suggestion details go along for tracking; of the search state, only the
  // term reaches the query's variables.
  const search = useTransversalInfiniteProductSearch({
    searchTerm,
    tracking: { searchMethod, searchSuggestion, searchTermUnaltered },
  });
  // Keeps its identity until listId changes. Together with the memoised tile this lets rows with
  // the same product and index be skipped.
  const renderProduct = useCallback(
    (product: ListableProduct, index: number) => (
      <TransversalSearchTransversalResult item={product} index={index} listId={listId} />
    ),
    [listId],
  );
  return (
    <SearchResults
      search={search}
      renderProduct={renderProduct}
      termItem={<TransversalGenericTermListItem searchValue={searchTerm} listId={listId} />}
      empty={
        <EmptyState title={t(noMatchesTitle)} body={t(noMatchesBody)} icon="FunctionalSearch" />
      }
      onPressInfo={() => navigation.navigate('SEARCH_RANKING_INFO_SCREEN')}
    />
  );
}
