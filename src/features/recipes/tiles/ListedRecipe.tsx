/*
 * Connects a plain RecipeTile with the favourites and the measurements. It looks up the heart by
 * the recipe's id, so lists needn't pass it down, and reports a press before handing the recipe to
 * the list.
 */
import { memo } from 'react';
import type { RecipeSummaryFragment } from '@/api/schema';
import { useFavoriteRecipeActions } from '../favorites/useFavoriteRecipeActions';
import { useIsFavoriteRecipe } from '../favorites/useFavoriteRecipeIds';
import { trackRecipeClickEvent } from '../recipeEvents';
import { RecipeTile, type RecipeTileProps } from './RecipeTile';

type Props = Pick<RecipeTileProps, 'direction'> & {
  recipe: RecipeSummaryFragment;
  index: number;
  /** How measurements name the list. */
  trackingList: string;
  /**
   * memo compares this by identity: a list that makes a new function on each render draws all its
   * tiles again.
   */
  onPress: (recipe: RecipeSummaryFragment) => void;
};

/** A recipe in a list or strip, with its heart. A pressed heart draws its own tile only. */
export const ListedRecipe = memo(function ListedRecipe({
  recipe,
  index,
  trackingList,
  onPress,
  direction,
}: Props) {
  // Until an answer is there, the heart counts as not pressed.
  const { isFavorite = false } = useIsFavoriteRecipe({ id: recipe.id });
  const { handleToggleFavoriteRecipe } = useFavoriteRecipeActions();
  return (
    <RecipeTile
      recipe={recipe}
      direction={direction}
      isFavorite={isFavorite}
      onPress={() => {
        // `index` counts from 0 and measurements from 1, so the first tile is reported at position
        // 1.
        trackRecipeClickEvent({ recipe, list: trackingList, position: index + 1 });
        onPress(recipe);
      }}
      onPressFavorite={() => handleToggleFavoriteRecipe({ isFavorite, recipe, trackingList })}
    />
  );
});
