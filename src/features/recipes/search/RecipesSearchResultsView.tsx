/*
 * Shows the recipes found for one term and reports the search and the choice of shop. Active
 * filters narrow the result, and leaving the view resets them. The parent keys this component by
 * term, so a new term mounts a fresh instance with fresh refs, while another shop keeps the
 * instance.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { useRecipesProductSearch } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useRecipesSearchFilterTranslations } from '../data/useRecipesSearchFilterTranslations';
import { FoundRecipes } from '../list/FoundRecipes';
import { trackRecipeListFilterEvent, trackRecipesSearchEvent } from '../recipeEvents';
import { createFiltersToTrack } from './recipeFilters';
import { type RecipesSubject, useFilteredRecipes, useSearchedRecipes } from './useFilteredRecipes';
import { useRecipesSearchFilters } from './useRecipesSearchFilters';
import type { RecipesShop } from './useRecipesShopSelector';

type Props = Omit<RecipesSubject, 'searchTerm'> & {
  search: ReturnType<typeof useRecipesProductSearch>;
};

export function RecipesSearchResultsView({ search, ...subject }: Props) {
  const { t } = useTranslation();
  const { selectedShop } = subject;
  // resetFilters is used below as an effect's cleanup, so it runs on unmount and also whenever its
  // identity changes. It has to stay stable, or the filters would be lost between renders.
  const { activeFilters, resetFilters } = useRecipesSearchFilters();
  const found = useFilteredRecipes({ searchTerm: search.searchTerm, ...subject }, activeFilters);
  const { total, availableFilters, isPending } = found;
  // An empty list of ids, unlike an undefined one, means that there are no favourites to search
  // in. It selects the empty state for favourites below.
  const { recipeIds } = useSearchedRecipes(subject).searched;
  const { filterTranslations } = useRecipesSearchFilterTranslations();

  // Filters belong to the term they were chosen for.
  useEffect(() => resetFilters, [resetFilters]);

  // The filters come along to another shop, whose answer isn't there yet to tell what they are.
  const offeredFilters = useRef(availableFilters);
  // An effect event reads the latest total, filters and translations without making them
  // dependencies. Otherwise every new result would be reported as a choice of shop.
  const trackShop = useEffectEvent((shop: RecipesShop) =>
    trackRecipeListFilterEvent({
      eventName: 'list filter',
      totalResults: total,
      listFilters: [{ name: shop, category: 'brands' }],
      activeListFilters: createFiltersToTrack(
        activeFilters,
        filterTranslations,
        offeredFilters.current,
      ),
    }),
  );
  // Runs on mount and at each change of shop. It stands before the effect that refreshes
  // offeredFilters, so it still sees the filters offered for the previous shop.
  useEffect(() => void trackShop(selectedShop), [selectedShop]);
  // An empty answer doesn't overwrite the ref, so the last known filters remain while a new shop's
  // answer is on its way.
  useEffect(() => {
    if (availableFilters.length > 0) offeredFilters.current = availableFilters;
  }, [availableFilters]);

  // A ref and not state, because setting it needn't render anything.
  const isSearchTracked = useRef(false);
  const trackSearch = useEffectEvent(() => {
    // Another shop is no other search.
    if (!isSearchTracked.current) trackRecipesSearchEvent({ ...search, total });
    isSearchTracked.current = true;
  });
  // Waits for the first answer, so that the total is known. After a switch of shop isPending may
  // go true and false again; the effect then runs, but the ref holds back a second event. The
  // found total is spread in last and so wins over one in search.
  useEffect(() => {
    if (!isPending) trackSearch();
  }, [isPending]);
  return (
    <FoundRecipes
      search={found}
      showsCount
      trackingList="search"
      emptyState={
        recipeIds?.length === 0
          ? {
              icon: 'ToolsFavouriteInactive',
              title: t('Recipes.Favorites.EmptyState.Title'),
              body: t('Recipes.Favorites.EmptyState.Body'),
            }
          : {
              icon: 'FunctionalSearchQuestion',
              title: t('Recipes.Search.EmptyState.Title'),
              // Without a word there is nothing to misspell.
              body: search.searchTerm && t('Recipes.Search.EmptyState.Body'),
            }
      }
    />
  );
}
