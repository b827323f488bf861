/*
 * Decides what a recipe's route shows. Coming from a tile, it has a summary and draws the page at
 * once, while the query for the whole recipe runs. Coming from a link, it has only an id and shows
 * a spinner, a failure with a retry, or a page for recipes that don't exist. The query's state is
 * passed on to the loaded page, which deals with waiting and failure below the summary itself.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { illustrationsErrorNotFound } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { useRecipeDetail } from '../data/useRecipeDetail';
import type { RecipeDetailParameters } from '../screens';
import { LoadedRecipeDetail } from './LoadedRecipeDetail';
import { RecipeBackButton } from './RecipeDetailButtons';

/** One recipe: at once what its tile knew, then all of it. A link knows nothing but the id. */
export function RecipeDetailScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  // The parameters hold either a summary or an id, and the summary's id goes first.
  const { recipeSummary, recipeId = '' }: RecipeDetailParameters =
    useRoute<RouteProp<RouteParameters, 'RECIPE_DETAIL'>>().params;
  const search = useRecipeDetail({ id: recipeSummary?.id ?? recipeId });
  const { recipe, isPending, isError, refetch } = search;
  // The loaded recipe takes the place of the tile's summary, so fields that the tile lacked appear
  // then.
  const summary = recipe ?? recipeSummary;

  // Comes before the checks for failure and for a missing recipe: whoever already sees a summary
  // keeps it, even when loading the rest fails.
  if (summary) return <LoadedRecipeDetail {...search} summary={summary} />;
  // The query has been answered, without a recipe. Only here is it certain that there is none;
  // before the answer or after an error it would be a wrong claim.
  if (!isPending && !isError) return <RecipeDetailNotFound />;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.button}>
        <RecipeBackButton />
      </View>
      {isError ? (
        <FailureState onRetry={refetch} />
      ) : (
        <Offline.State>
          <ActivityIndicator />
        </Offline.State>
      )}
    </View>
  );
}

/** It may have been shared long ago. */
function RecipeDetailNotFound() {
  // Every way out of this page leads home, as there may be nothing to go back to when a link
  // opened the app.
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // Replaces the whole history instead of adding to it, so going back doesn't return to the
  // missing recipe. The nested state opens the app's navigator on its home part.
  const goHome = () =>
    navigation.reset({
      index: 0,
      routes: [
        { name: 'LOGGED_IN_APP_NAVIGATOR', state: { routes: [{ name: 'HOME_NAVIGATOR' }] } },
      ],
    });
  return (
    <CTAModal
      visible
      mode="secondary"
      image={illustrationsErrorNotFound}
      title={t('errors:Recipes.Detail.NotFound.HeroMessage')}
      description={t('errors:Recipes.Detail.NotFound.BodyCopy')}
      onClose={goHome}
      onBackButtonPress={goHome}
      containerStyle={{ paddingTop: top }}
      buttons={
        <Button.Primary
          title={t('errors:Recipes.Detail.NotFound.PrimaryButton')}
          testID={makeTestID('goBack')}
          onPress={goHome}
          containerStyle={styles.homeButton}
        />
      }
    />
  );
}

/**
 * The page without a summary has no picture, so its back button takes part in the layout, with the
 * inset as padding above it.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  button: { alignItems: 'flex-start', padding: spacing.m },
  homeButton: { marginHorizontal: spacing.m },
}));
