import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { weeklyMenuRecipesDocument } from '../operations';
import { RECIPES_AEM_KEYS } from './queryKeys';

/** What editors suggest for last week, this one and the next. */
export function useWeeklyMenuRecipes() {
  const { data, isLoading } = useCreateQuery({
    document: weeklyMenuRecipesDocument,
    queryKey: RECIPES_AEM_KEYS.weeklyMenuRecipes,
  });
  return { isLoading, weeklyMenu: data?.AEMData?.weeklyMenu ?? undefined };
}
