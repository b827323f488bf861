/*
 * Returns a callback that opens the recipe list for one editorial theme.
 */
import { useNavigation } from '@react-navigation/native';

type Theme = { title?: string | null; recipeIds?: readonly (string | null)[] | null };

export function useOpenRecipeTheme() {
  const navigation = useNavigation();
  // Null IDs are dropped. A title 'Soup' is tracked as 'thematic recipes soup' and
  // 'THEMATIC_RECIPES_LIST_SOUP'; without a title only the prefixes remain.
  return ({ title, recipeIds }: Theme) =>
    navigation.navigate('DKM_RECIPES_NAVIGATOR', {
      screen: 'RECIPES_LIST',
      params: {
        recipeIds: (recipeIds ?? []).filter((id) => id !== null),
        title: title ?? undefined,
        trackingList: `thematic recipes ${title?.toLowerCase() ?? ''}`,
        trackingName: `THEMATIC_RECIPES_LIST_${title?.toUpperCase() ?? ''}`,
      },
    });
}
