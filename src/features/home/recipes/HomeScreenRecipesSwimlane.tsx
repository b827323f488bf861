/*
 * Fetches a few recipes for the active warehouse and shows them in a profiled swimlane. A tile
 * opens the detail of its recipe, and the button goes to the recipes by way of the onboarding
 * hook. Once loading has ended without recipes, the section disappears together with its divider.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RecipeSummaryFragment } from '@/api/schema';
import {
  RecipesSwimlane,
  useRecipesActiveWarehouse,
  useRecipesSearchByKeyword,
} from '@/features/recipes';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { HomeScreenDivider } from '../sections/HomeScreenDivider';
import { useNavigateToRecipesWithOnboarding } from './useNavigateToRecipesWithOnboarding';

/**
 * Both the limit of the query and the number the swimlane shows, so the two can't drift apart.
 */
const SHOWN = 6;

/** Ideas for this evening. */
export function HomeScreenRecipesSwimlane() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const openRecipes = useNavigateToRecipesWithOnboarding();
  const warehouse = useRecipesActiveWarehouse();
  const { recipes, isLoading } = useRecipesSearchByKeyword({ limit: SHOWN, warehouse });
  // Stays the same function as long as navigation does, so the tiles don't get a new handler on
  // each render.
  const openRecipe = useCallback(
    (recipeSummary: RecipeSummaryFragment) =>
      navigation.navigate('RECIPES_NAVIGATOR', {
        screen: 'RECIPE_DETAIL',
        params: { recipeSummary },
      }),
    [navigation],
  );
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!isLoading && recipes.length === 0) return null;
  return (
    <Profiler
      name="HOME_RECIPES_SWIMLANE"
      interactive={!isLoading}
      updateProps={{ recipes, isLoading }}
    >
      <RecipesSwimlane
        title={t('Recipes.Home.SectionHeader.Today')}
        buttonTitle={t('Recipes.Home.SectionHeader.ButtonTitle')}
        onPressShowAll={openRecipes}
        recipes={recipes}
        isLoading={isLoading}
        numberOfRecipesToShow={SHOWN}
        onPressRecipeTile={openRecipe}
        trackingList="new recipes"
        testID="HomeScreenRecipesSwimlane"
      />
      <HomeScreenDivider.Large />
    </Profiler>
  );
}
