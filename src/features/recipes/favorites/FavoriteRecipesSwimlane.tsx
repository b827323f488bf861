/*
 * Shows the favourites for the active warehouse in a strip. The recipes come from
 * useFavoriteRecipes and go unchanged into RecipesSwimlane, while a press on a tile opens its
 * recipe and the button opens the search screen, filtered to favourites.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RecipeSummaryFragment } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RecipesSwimlane } from '../tiles/RecipesSwimlane';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';
import { useFavoriteRecipes } from './useFavoriteRecipes';

/** The recipes that the customer likes best. */
export function FavoriteRecipesSwimlane() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const warehouse = useRecipesActiveWarehouse();
  // Asks for six at most; the rest are reached through the button.
  const { isLoadingFavoriteRecipes, favoriteRecipes } = useFavoriteRecipes({ limit: 6, warehouse });
  // Stays the same function as long as navigation does, so tiles do not get a new handler at each
  // render. The whole summary travels along as a parameter, not just the id.
  const open = useCallback(
    (recipeSummary: RecipeSummaryFragment) =>
      navigation.navigate('RECIPE_DETAIL', { recipeSummary }),
    [navigation],
  );
  return (
    <RecipesSwimlane
      isLoading={isLoadingFavoriteRecipes}
      recipes={favoriteRecipes}
      title={t('Recipes.Home.FavoritesSwimlane.Title')}
      buttonTitle={t('Recipes.Swimlane.SectionHeader.ShowAll')}
      trackingList="all favourite recipes"
      onPressShowAll={() =>
        navigation.navigate('RECIPES_SEARCH_SCREEN', { shouldFilterByFavoriteRecipeIds: true })
      }
      onPressRecipeTile={open}
      style={styles.strip}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  strip: { marginBottom: spacing.m },
}));
