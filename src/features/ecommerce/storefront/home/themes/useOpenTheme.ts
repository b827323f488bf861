/*
 * Gives a function that opens the recipe list for one theme, with its title and its recipe ids
 * without the nulls.
 */
import { useNavigation } from '@react-navigation/native';
import { isNotNullish } from '@/app/helpers/values';
import type { RecipeTheme } from './usePektoThematicRecipes';

export function useOpenTheme() {
  const navigation = useNavigation();
  return ({ recipeIds, title }: RecipeTheme) => {
    // Without a title the tracking texts end after their prefix; "Barbecue" gives
    // THEMATIC_RECIPES_LIST_BARBECUE.
    const name = title ?? '';
    navigation.navigate('PEKTO_RECIPES_NAVIGATOR', {
      screen: 'RECIPES_LIST',
      params: {
        recipeIds: recipeIds?.filter(isNotNullish) ?? [],
        title: name,
        trackingList: `thematic recipes ${name.toLowerCase()}`,
        trackingName: `THEMATIC_RECIPES_LIST_${name.toUpperCase()}`,
      },
    });
  };
}
