import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useSettled } from '@/app/helpers/useSettled';
import { RECIPES_SEARCH_KEYS } from '../data/queryKeys';
import { recipesSearchSuggestionsDocument } from '../operations';
import { type RecipesSubject, useSearchedRecipes } from './useFilteredRecipes';

const NONE: string[] = [];

/** What can be searched for that begins like the term. The first letter asks at once, later ones after a pause. */
export function useRecipesSearchSuggestions({ searchTerm, ...subject }: RecipesSubject) {
  const [firstTerm] = useState(searchTerm);
  const settledTerm = useSettled(searchTerm) ?? firstTerm;
  const { isKnown, searched } = useSearchedRecipes(subject);
  const { data, isLoading, isFetching, isError } = useCreateQuery({
    document: recipesSearchSuggestionsDocument,
    queryKey: RECIPES_SEARCH_KEYS.recipesSearchSuggestions,
    variables: { keyword: settledTerm, ...searched },
    enabled: isKnown,
    // The list would go blank with each word.
    placeholderData: keepPreviousData,
  });
  return {
    suggestions: data?.recipesSearchSuggestions ?? NONE,
    isSearching: settledTerm !== searchTerm || isLoading || isFetching,
    isError,
  };
}
