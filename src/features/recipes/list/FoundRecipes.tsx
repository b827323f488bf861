/*
 * Turns the state of a recipe search into what is on screen. The checks run in order: a loader
 * while pending, a failure with retry, and otherwise the list with an optional count above it.
 * Paging is left to the list, which gets the fetch function and its flags unchanged.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { UniversalSearchResultsHeader } from '@/ui/search/UniversalSearchResultsHeader';
import type { EmptyStateProps } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import type { RecipesSearch } from '../data/useRecipesSearchByKeyword';
import { RecipesListContentLoader } from '../tiles/RecipeTileLoaders';
import { RecipesList } from './RecipesList';

type Props = {
  search: RecipesSearch;
  /** The search has worked, and found nothing. */
  emptyState: Pick<EmptyStateProps, 'icon' | 'title' | 'body'>;
  /**
   * Also gives the loader a header, so that the place of the count is taken from the start.
   */
  showsCount?: boolean;
  trackingList: string;
};

/** What a search has found, with all that can happen on the way there. */
export function FoundRecipes({ search, emptyState, showsCount = false, trackingList }: Props) {
  const { t } = useTranslation();
  if (search.isPending) {
    return (
      <Offline.State>
        <RecipesListContentLoader withHeader={showsCount} />
      </Offline.State>
    );
  }
  // Replaces the whole result. A failed next page has its own flag, which is passed down to the
  // list.
  if (search.isError) return <FailureState onRetry={search.refetch} />;
  // The count is the search's total and not the number of recipes loaded so far. It stands above
  // the empty state too.
  return (
    <>
      {showsCount && (
        <UniversalSearchResultsHeader
          accessibilityLiveRegion="polite"
          title={t('Recipes.Search.Count', { count: search.total })}
          titleTestID={makeTestID('recipesCountText')}
        />
      )}
      <RecipesList
        recipes={search.recipes}
        fetchNextPage={search.fetchNextPage}
        isFetchingNextPage={search.isFetchingNextPage}
        isNextPageError={search.isNextPageError}
        trackingList={trackingList}
        emptyState={emptyState}
      />
    </>
  );
}
