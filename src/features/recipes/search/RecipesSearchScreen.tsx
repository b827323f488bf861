/*
 * Lays out the recipe search: the field in the navigation header, the shop selector under it and
 * the matching view below. The route's flags and the selected shop are handed to both the header
 * and the view, while the term is shared through the search hooks and not through props. The view
 * is mounted only once useFreshSearch says so, which keeps it from working with an earlier search.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchTypes, useFreshSearch } from '@/features/search';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ShopSelector } from '@/ui/filters/ShopSelector';
import { KeyboardAvoidingView } from '@/ui/keyboard/keyboardController';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';
import { RecipesSearchBarHeader } from './RecipesSearchBarHeader';
import { RecipesSearchView } from './RecipesSearchView';
import { useRecipesShopSelector } from './useRecipesShopSelector';

/** Finds recipes by words. Without any it lists all recipes, or all favourites. */
export function RecipesSearchScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The route may have no parameters at all, hence the empty object; each flag then defaults to
  // false.
  const { shouldFilterByFavoriteRecipeIds = false, opensKeyboard = false } =
    useRoute<RouteProp<RouteParameters, 'RECIPES_SEARCH_SCREEN'>>().params ?? {};
  // With an active warehouse the shop is already settled, so the selector is hidden.
  const isInShop = useRecipesActiveWarehouse() !== undefined;
  // The selector works with positions and the hook with shops, so the position in shopOptions
  // translates both ways. The same array must serve for both.
  const { shopOptions, selectedShop, setSelectedShop } = useRecipesShopSelector();
  const isFresh = useFreshSearch(SearchTypes.RecipesProductSearch);

  // The header doesn't show this title, as the field takes its place, but the route still gets one
  // that fits what is listed.
  useNavTitle(
    t(
      shouldFilterByFavoriteRecipeIds
        ? 'Recipes.Home.FavoritesSwimlane.Title'
        : 'Recipes.Search.Input.Placeholder',
    ),
  );
  // The memo keeps the options the same between renders, so the header is set anew only when the
  // shop or a flag changes. Typing doesn't touch it, because the field reads the term itself.
  useNavHeader(
    useMemo(
      () => ({
        divider: false,
        showTitle: false,
        children: (
          <RecipesSearchBarHeader
            selectedShop={selectedShop}
            shouldFilterByFavoriteRecipeIds={shouldFilterByFavoriteRecipeIds}
            opensKeyboard={opensKeyboard}
          />
        ),
      }),
      [opensKeyboard, selectedShop, shouldFilterByFavoriteRecipeIds],
    ),
  );
  return (
    <KeyboardAvoidingView automaticOffset behavior="height" style={styles.page}>
      {!isInShop && (
        <View style={styles.shops}>
          <ShopSelector
            options={shopOptions}
            selectedIndex={shopOptions.findIndex(({ shop }) => shop === selectedShop)}
            setSelectedIndex={(index) => setSelectedShop(shopOptions[index]!.shop)}
            testId="shopFilterOptionButton"
          />
        </View>
      )}
      {isFresh && (
        <RecipesSearchView
          selectedShop={selectedShop}
          shouldFilterByFavoriteRecipeIds={shouldFilterByFavoriteRecipeIds}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  shops: { paddingVertical: spacing.s },
}));
