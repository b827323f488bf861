/*
 * Gives a function that opens the detail screen with the whole summary as its parameter; it stays
 * the same function as long as navigation does.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RecipeSummaryFragment } from '@/api/schema';

/** Shows a recipe in the web shop's own recipes. */
export function useOpenRecipe() {
  const navigation = useNavigation();
  return useCallback(
    (recipeSummary: RecipeSummaryFragment) =>
      navigation.navigate('PEKTO_RECIPES_NAVIGATOR', {
        screen: 'RECIPE_DETAIL',
        params: { recipeSummary },
      }),
    [navigation],
  );
}
