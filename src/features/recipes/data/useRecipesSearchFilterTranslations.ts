/*
 * Loads the names of the recipe filters and joins them with the query's answer state. They are
 * taken as fresh for a month, so opening the filters again seldom needs the server.
 */
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { MAX_GCTIME, TIME_ONE_MONTH } from '@/app/configuration/appConstants';
import { recipesSearchFiltersDocument } from '../operations';
import { RECIPES_SEARCH_KEYS } from './queryKeys';

/**
 * Shared, so that the list keeps its identity until there is data.
 */
const NONE: never[] = [];

/** The names of all filters; answers of a search give their ids only. */
export function useRecipesSearchFilterTranslations() {
  const query = useCreateQuery({
    document: recipesSearchFiltersDocument,
    queryKey: RECIPES_SEARCH_KEYS.recipesSearchFilters,
    staleTime: TIME_ONE_MONTH,
    gcTime: MAX_GCTIME,
  });
  return {
    filterTranslations: query.data?.recipesSearchFilters ?? NONE,
    ...getAnswerState(query),
  };
}
