import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useRecipesSearchByKeyword } from '../data/useRecipesSearchByKeyword';
import { RecipesListContentLoader } from '../tiles/RecipeTileLoaders';
import { RecipesList } from './RecipesList';

/** The recipes of a theme or a link. */
export function RecipesListScreen() {
  const { t } = useTranslation();
  const {
    recipeIds,
    title,
    trackingList = 'generic recipes list',
  } = useRoute<RouteProp<RouteParameters, 'RECIPES_LIST'>>().params;
  const { recipes, isLoading } = useRecipesSearchByKeyword({ keyword: '', recipeIds });
  useNavTitle(title ?? t('Recipes.Home.FeatureTitle'));
  if (isLoading) return <RecipesListContentLoader withHeader={false} />;
  return (
    <RecipesList
      recipes={recipes}
      trackingList={trackingList}
      emptyState={{
        icon: 'FunctionalSearchQuestion',
        title: t('Recipes.List.EmptyState.Title'),
        body: t('Recipes.List.EmptyState.Body'),
      }}
    />
  );
}
