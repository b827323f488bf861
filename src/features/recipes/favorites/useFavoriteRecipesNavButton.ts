/*
 * Puts a button in the header that counts the favourites and opens the search screen, filtered to
 * them. The count is the length of the fetched list, so it is 0 until data arrives.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import type { HeaderNavButton } from '@/ui/headers/HeaderNavButtons';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';
import { useFavoriteRecipes } from './useFavoriteRecipes';

/**
 * Also the highest number the badge can reach: with 250 favourites it shows 100.
 */
const MOST_COUNTED = 100;

/** A heart with their number in the header, where the screen has no room for the favourites themselves. */
export function useFavoriteRecipesNavButton({ isShown }: { isShown: boolean }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const warehouse = useRecipesActiveWarehouse();
  // Called even if the button is not shown, as hooks may not be conditional; isShown decides only
  // about the button.
  const { favoriteRecipes } = useFavoriteRecipes({ limit: MOST_COUNTED, warehouse });
  const badgeValue = favoriteRecipes.length;
  // The memo gives useNavButtons the same array until the count, the visibility, the navigation or
  // the language function changes.
  useNavButtons(
    useMemo<HeaderNavButton[]>(
      () =>
        isShown
          ? [
              {
                icon: 'ToolsFavouriteInactive',
                badgeValue,
                accessibilityLabel: t('Recipes.Home.FavoritesSwimlane.Title'),
                action: () =>
                  navigation.navigate('RECIPES_SEARCH_SCREEN', {
                    shouldFilterByFavoriteRecipeIds: true,
                  }),
              },
            ]
          : [],
      [badgeValue, isShown, navigation, t],
    ),
  );
}
