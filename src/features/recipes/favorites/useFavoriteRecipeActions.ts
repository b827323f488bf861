/*
 * Marks and unmarks favourites, with tracking, a haptic tick and a toast. Both actions track first
 * and then go through set, which sends the change and waits for its answer only when a recipe was
 * added.
 */
import { useRef } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { haptics } from '@/platform/haptics';
import { useToast } from '@/ui/toasts/useToast';
import { type TrackedRecipe, trackFavoriteRecipeEvent } from '../recipeEvents';
import { setFavoriteRecipe } from './recipeChanges';

/**
 * Here isFavorite is the state before the tap, not the one that is wanted.
 */
type Toggle = { isFavorite: boolean; recipe: TrackedRecipe; trackingList?: string };

/** In milliseconds: taps that follow each other so quickly are one. */
const SAME_TAP = 200;

export function useFavoriteRecipeActions() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  // Minus infinity lets the first tap through whatever the clock says.
  const lastTap = useRef(-Infinity);
  // The latest wish, read when an answer arrives: if the recipe was unmarked in the meantime, no
  // toast appears.
  const isWanted = useRef(false);

  function set({ id, name }: TrackedRecipe, isFavorite: boolean) {
    haptics.success();
    isWanted.current = isFavorite;
    const { answer } = setFavoriteRecipe({ recipeId: id, name: name ?? '', isFavorite });
    if (!isFavorite) return;
    const tell = () =>
      isWanted.current &&
      showToast({
        text: t('Recipes.Favorites.MarkFavorite.Toast.Title'),
        tracking: { topic: 'your recipe was succesfully marked as favorite' },
      });
    // A refusal is told by itself.
    answer.then(tell, () => undefined);
  }
  return {
    handleToggleFavoriteRecipe({ isFavorite, recipe, trackingList: list }: Toggle) {
      const isSameTap = Date.now() - lastTap.current < SAME_TAP;
      // Ignored taps move the time too. Taps at 0, 150 and 300 ms count as one, as the third comes
      // 150 ms after the second.
      lastTap.current = Date.now();
      if (isSameTap) return;
      trackFavoriteRecipeEvent({ recipe, isFavorite: !isFavorite, list });
      set(recipe, !isFavorite);
    },
    /** After its ingredients went on a list, for instance. */
    handleAddRecipeToFavorites({
      isFavorite,
      recipe,
      automaticEvent: isAutomatic = false,
    }: Toggle & { automaticEvent?: boolean }) {
      // A recipe that is a favourite already is neither tracked nor sent again.
      if (isFavorite) return;
      trackFavoriteRecipeEvent({ recipe, isFavorite: true, isAutomatic });
      set(recipe, true);
    },
  };
}
