/*
 * Builds the start page of the recipes: a search bar that stays on top, then the meal planner or
 * the favourites, a banner and the most recent recipes. One value, showMealPlannerWidget, decides
 * both the middle part and the heart in the header, so the favourites stay within reach either
 * way. The search bar is only a button here, as typing happens on the search screen.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { Sections } from '@/app/errors/Section';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { HomeScreenMealPlanner, MediaSellingBanner } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';
import { BannerTrackingProvider } from '@/identity/analytics/banners/BannerTrackingProvider';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SearchBar } from '@/ui/search/SearchBar';
import { FavoriteRecipesSwimlane } from '../favorites/FavoriteRecipesSwimlane';
import { useFavoriteRecipesNavButton } from '../favorites/useFavoriteRecipesNavButton';
import { useMealplanWidget } from '../mealPlanner/useMealplanWidget';
import { RecipesMostRecentList } from './RecipesMostRecentList';

/**
 * The place of the search bar among the children of the scroll view. A child put before it would
 * stick in its stead. As a constant it is the same array at each render.
 */
const STICKY = [0];

/** What's for dinner? */
export function RecipesHomeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // Matters only for the favourites strip, and only when the planner is not shown, as the planner
  // is checked first.
  const hasRecipes = useFeatureFlag('recipes');
  // Whatever the hook returns besides the visibility goes to the planner as props.
  const { showMealPlannerWidget, ...plan } = useMealplanWidget();
  useScreenFocusEvent(refetchFailed);
  // The heart appears exactly when the planner takes the place of the favourites strip.
  useFavoriteRecipesNavButton({ isShown: showMealPlannerWidget });
  // The scroll view is passed in as the component of the provider, so the scroll props stand on
  // the provider itself.
  return (
    <BannerTrackingProvider
      Component={ScrollView}
      bounces={false}
      stickyHeaderIndices={STICKY}
      style={styles.page}
    >
      <View style={styles.search}>
        <SearchBar
          capturePointerEvents
          showSearchIcon
          placeholder={t('Recipes.Search.Input.Placeholder')}
          onPress={() => navigation.navigate('RECIPES_SEARCH_SCREEN', { opensKeyboard: true })}
        />
      </View>
      <Sections>
        {showMealPlannerWidget ? (
          <View style={styles.planner}>
            <HomeScreenMealPlanner
              {...plan}
              onPress={() => navigation.navigate('RECIPES_MEALPLANNER_NAVIGATOR')}
            />
          </View>
        ) : (
          hasRecipes && <FavoriteRecipesSwimlane />
        )}
        <MediaSellingBanner mboxName="recipe_landing_mediasellingbanner" />
        <RecipesMostRecentList />
      </Sections>
    </BannerTrackingProvider>
  );
}

/**
 * The search bar has a background of its own because the page scrolls beneath it once it sticks;
 * without one the content would show through.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  search: { backgroundColor: colors.colorNeutral000 },
  planner: { ...COLUMN, paddingHorizontal: spacing.m, marginBottom: spacing.m },
}));
