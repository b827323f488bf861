/*
 * Shows a handful of recipes for the active warehouse under a header row whose link leads to the
 * search screen. One search supplies the pending flag, the error flag and the recipes, and each
 * drives its own block, so the header and its link stay in place during loading and after a
 * failure. A press on a recipe runs through one shared callback to the detail screen and takes the
 * summary along as a route parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import type { RecipeSummaryFragment } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { useRecipesSearchByKeyword } from '../data/useRecipesSearchByKeyword';
import { ListedRecipe } from '../tiles/ListedRecipe';
import { HorizontalRecipeTileContentLoader } from '../tiles/RecipeTileLoaders';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';

/**
 * Serves twice, as the limit of the request and as the cap on what is drawn: should the search
 * hold 10 recipes, the first 6 appear.
 */
const SHOWN = 6;

/** What is new, and the way to all recipes. */
export function RecipesMostRecentList() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // No keyword is given, so the limit and the warehouse are all that this list asks for.
  const search = useRecipesSearchByKeyword({
    limit: SHOWN,
    warehouse: useRecipesActiveWarehouse(),
  });
  // Keeps its identity as long as navigation does, so the rows get the same onPress from one
  // render to the next.
  const open = useCallback(
    (recipeSummary: RecipeSummaryFragment) =>
      navigation.navigate('RECIPE_DETAIL', { recipeSummary }),
    [navigation],
  );
  return (
    <View style={COLUMN}>
      <View style={styles.header}>
        <Text.Header5 accessibilityRole="header" style={styles.title}>
          {t('Recipes.Home.MostRecentList.Title')}
        </Text.Header5>
        <PressableArea
          fingerSized
          accessibilityRole="link"
          onPress={() => navigation.navigate('RECIPES_SEARCH_SCREEN')}
        >
          <Text.Body medium style={styles.link}>
            {t('Recipes.Home.MostRecentList.ShowAll')}
          </Text.Body>
        </PressableArea>
      </View>
      {search.isPending && (
        <Offline.State>
          {[0, 1, 2, 3, 4].map((place) => (
            <HorizontalRecipeTileContentLoader key={place} />
          ))}
        </Offline.State>
      )}
      {search.isError && (
        <FailureState isPage={false} onRetry={search.refetch} contentStyle={styles.failure} />
      )}
      {search.recipes.slice(0, SHOWN).map((recipe, index) => (
        <ListedRecipe
          key={recipe.id}
          recipe={recipe}
          index={index}
          trackingList="new recipes"
          onPress={open}
        />
      ))}
    </View>
  );
}

/**
 * The link colour depends on isDark as well as on the palette.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  title: { flex: 1 },
  failure: { paddingVertical: spacing.l, backgroundColor: colors.colorNeutral000 },
  link: { color: getReadablePrimary(colors, isDark) },
}));
