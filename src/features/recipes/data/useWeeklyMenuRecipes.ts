import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { weeklyMenuRecipesDocument } from '../operations';
import { RECIPES_AEM_KEYS } from './queryKeys';

/** What editors suggest for last week, this one and the next. */
export function useWeeklyMenuRecipes() {
  const { data, isLoading, isPending, isError, refetch } = useCreateQuery({
    document: weeklyMenuRecipesDocument,
    queryKey: RECIPES_AEM_KEYS.weeklyMenuRecipes,
  });
  return {
    weeklyMenu: data?.AEMData?.weeklyMenu ?? undefined,
    isLoading,
    /** There is no answer yet, be it for want of a connection. */
    isPending,
    isError: isError && !data,
    refetch,
  };
}
