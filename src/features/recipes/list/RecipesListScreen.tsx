/*
 * Shows the recipes whose ids come with the route, using the same result view as other searches.
 * The route may also bring the title and the tracking name.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useRecipesSearchByKeyword } from '../data/useRecipesSearchByKeyword';
import { FoundRecipes } from './FoundRecipes';

/** The recipes of a theme or a link. */
export function RecipesListScreen() {
  const { t } = useTranslation();
  // The route must bring a parameters object, as taking fields from undefined throws.
  const {
    recipeIds,
    title,
    trackingList = 'generic recipes list',
  } = useRoute<RouteProp<RouteParameters, 'RECIPES_LIST'>>().params;
  const search = useRecipesSearchByKeyword({ keyword: '', recipeIds });
  // Falls back only when the title is null or undefined.
  useNavTitle(title ?? t('Recipes.Home.FeatureTitle'));
  return (
    <FoundRecipes
      search={search}
      trackingList={trackingList}
      emptyState={{
        icon: 'FunctionalSearchQuestion',
        title: t('Recipes.List.EmptyState.Title'),
        body: t('Recipes.List.EmptyState.Body'),
      }}
    />
  );
}
