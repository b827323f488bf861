import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RecipeSummaryFragment } from '@/api/schema';
import { useA11yStore } from '@/app/device/useA11yStore';
import { openShareSheet } from '@/app/links/openShareSheet';
import { makeTestID } from '@/app/testing/testId';
import { useProfileFirstName } from '@/features/profile';
import { getStoreLogoIcon, STORE_TYPE_LABELS } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { BannerTrackingProvider } from '@/identity/analytics/banners/BannerTrackingProvider';
import { appLinks } from '@/navigation/links/appLinks';
import { RECIPE_DETAIL_PATH } from '@/navigation/links/paths/homeLinks';
import type { RouteParameters } from '@/navigation/routeParameters';
import { Icon } from '@/theme/icons/Icon';
import { Shadows } from '@/theme/shadows';
import { useLightStatusBar } from '@/theme/statusBar';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { Header } from '@/ui/headers/Header';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/text/Text';
import { type Recipe, useRecipeDetail } from '../data/useRecipeDetail';
import { useFavoriteRecipeActions } from '../favorites/useFavoriteRecipeActions';
import { useIsFavoriteRecipe } from '../favorites/useFavoriteRecipeIds';
import { trackRecipeContentViewEvent, trackRecipeShareEvent } from '../recipeEvents';
import type { RecipeDetailParameters } from '../screens';
import { FavoriteRecipeButton } from '../tiles/FavoriteRecipeButton';
import { RecipeImage } from '../tiles/RecipeImage';
import { RecipeInfo } from '../tiles/RecipeInfo';
import { RecipeDetailTabs } from './RecipeDetailTabs';

/** One recipe: at once what its tile knew, then all of it. */
export function RecipeDetailScreen() {
  const { t } = useTranslation();
  const parameters: RecipeDetailParameters =
    useRoute<RouteProp<RouteParameters, 'RECIPE_DETAIL'>>().params;
  const { recipe, isLoading, isError, refetch } = useRecipeDetail({
    id: parameters.recipeSummary?.id ?? parameters.recipeId ?? '',
  });
  const summary = parameters.recipeSummary ?? recipe;
  if (summary) {
    return (
      <LoadedRecipeDetail
        recipe={recipe}
        summary={summary}
        onRetry={isError && !recipe ? refetch : undefined}
      />
    );
  }
  return isLoading ? (
    <ActivityIndicator />
  ) : (
    <RecipeDetailNotFound
      title={t('errors:Recipes.Detail.NotFound.HeroMessage')}
      body={t('errors:Recipes.Detail.NotFound.BodyCopy')}
    />
  );
}

type LoadedProps = {
  recipe?: Recipe;
  summary: RecipeSummaryFragment;
  /** Given when the rest didn't come. */
  onRetry?: () => unknown;
};

const PICTURE_HEIGHT = 300;
const BUTTON_SIZE = 40;
const STICKY = [0];

function LoadedRecipeDetail({ recipe, summary, onRetry }: LoadedProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const isStill = useA11yStore((device) => device.reduceMotionEnabled);
  const { isFavorite = false } = useIsFavoriteRecipe({ id: summary.id });
  const { handleToggleFavoriteRecipe } = useFavoriteRecipeActions();
  const share = useShareRecipe(summary);
  useLightStatusBar({ isTranslucent: true });

  const track = useEffectEvent(() => trackRecipeContentViewEvent(summary));
  useEffect(() => void track(), [summary.id]);

  const scrollY = useSharedValue(0);
  const onScroll = ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) =>
    scrollY.set(nativeEvent.contentOffset.y);
  const darkening = useAnimatedStyle(() => ({
    opacity: isStill ? 0 : interpolate(scrollY.value, [0, PICTURE_HEIGHT], [0, 0.7], 'clamp'),
  }));
  const leaving = useAnimatedStyle(() => ({
    opacity: isStill ? 1 : interpolate(scrollY.value, [0, PICTURE_HEIGHT - 80], [1, 0], 'clamp'),
  }));
  // Beside the back button, once the picture has gone.
  const folding = useAnimatedStyle(() => {
    const ends = [PICTURE_HEIGHT - 60, PICTURE_HEIGHT];
    return {
      paddingTop: interpolate(
        scrollY.value,
        ends,
        [theme.spacing.m, top + theme.spacing.m],
        'clamp',
      ),
      paddingLeft: interpolate(
        scrollY.value,
        ends,
        [theme.spacing.m, BUTTON_SIZE + 2 * theme.spacing.m],
        'clamp',
      ),
    };
  });
  const { storeType } = recipe ?? {};
  const storeLabel = storeType && STORE_TYPE_LABELS[storeType];
  return (
    <View style={styles.page}>
      <RecipeImage uri={summary.images?.[0]} style={styles.picture} />
      <Animated.View style={[styles.picture, styles.shade, darkening]} />
      <BannerTrackingProvider
        Component={ScrollView}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        stickyHeaderIndices={STICKY}
        contentContainerStyle={styles.content}
        style={styles.scroll}
      >
        <Animated.View style={[styles.card, folding]}>
          <RecipeInfo
            duration={t('Recipes.Detail.Duration', { duration: summary.duration ?? 0 })}
            course={summary.course}
          />
          <Text.Header4 accessibilityRole="header">{summary.name}</Text.Header4>
        </Animated.View>
        <View style={styles.rest}>
          {storeType && storeLabel && (
            <View style={styles.store}>
              <Icon
                source={getStoreLogoIcon(storeType, 'freeform')}
                color={theme.colors.colorNeutral800}
              />
              <Text.Label style={styles.storeLabel}>{t(storeLabel)}</Text.Label>
            </View>
          )}
          {recipe && <RecipeDetailTabs recipe={recipe} />}
          {!recipe && !onRetry && <ActivityIndicator />}
          {onRetry && (
            <EmptyState title={t('errors:Recipes.Detail.NotFound.HeroMessage')}>
              <Button.Tertiary
                title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
                onPress={() => void onRetry()}
              />
            </EmptyState>
          )}
        </View>
      </BannerTrackingProvider>
      <View style={[styles.buttons, { top: top + theme.spacing.m }]}>
        <View style={styles.button}>
          <Header.BackButton
            backButtonIcon="FunctionalBack"
            accessibilityLabel={t('accessibility:navButtons.back')}
            accessibilityHint={t('accessibility:navButtons.backHint')}
            testID={makeTestID('headerBackButton')}
            onPress={navigation.goBack}
          />
        </View>
        <Animated.View style={[styles.right, leaving]}>
          <FavoriteRecipeButton
            isFavorite={isFavorite}
            style={styles.button}
            onPress={() => handleToggleFavoriteRecipe({ isFavorite, recipe: summary })}
          />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('accessibility:Recipe.Share.Share.AccessibilityLabel')}
            testID={makeTestID('recipeDetailShareButton')}
            onPress={share}
            style={styles.button}
          >
            <Icon source="FunctionalExport" color={theme.colors.colorNeutral700} />
          </Pressable>
        </Animated.View>
      </View>
    </View>
  );
}

function useShareRecipe(recipe: RecipeSummaryFragment) {
  const { t } = useTranslation();
  const firstName = useProfileFirstName();
  return () => {
    void openShareSheet({
      url: appLinks.universal(RECIPE_DETAIL_PATH, { recipeId: recipe.id }),
      message: `${[firstName, t('Recipe.Detail.Share.Message')].filter(Boolean).join(' ')} `,
      subject: recipe.name ?? recipe.id,
    });
    trackRecipeShareEvent(recipe);
  };
}

function RecipeDetailNotFound({ title, body }: { title: string; body: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <EmptyState isPage title={title} body={body}>
      <Button.Primary
        title={t('errors:Recipes.Detail.NotFound.PrimaryButton')}
        testID={makeTestID('goBack')}
        onPress={() =>
          navigation.reset({
            index: 0,
            routes: [
              {
                name: 'LOGGED_IN_APP_NAVIGATOR',
                state: { routes: [{ name: 'HOME_NAVIGATOR' }] },
              },
            ],
          } as never)
        }
      />
    </EmptyState>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: PICTURE_HEIGHT },
  shade: { backgroundColor: colors.colorNeutral999, pointerEvents: 'none' },
  scroll: { flex: 1 },
  content: { paddingTop: PICTURE_HEIGHT },
  card: {
    gap: spacing.s,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowCard,
  },
  rest: { minHeight: 400, backgroundColor: colors.colorNeutral000 },
  store: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, padding: spacing.m },
  storeLabel: { color: colors.colorNeutral600 },
  buttons: {
    position: 'absolute',
    left: spacing.m,
    right: spacing.m,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  right: { flexDirection: 'row', gap: spacing.m },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral100,
  },
}));
