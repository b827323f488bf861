/*
 * Provides the buttons that lie over a recipe: back, favorite and share. They are exported in two
 * parts because the page places them at opposite ends of a row and fades only the second. Both
 * work from the summary, so they can be used before the whole recipe has loaded. Favorites go
 * through the shared favorite actions, while sharing builds its own link and text here.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { RecipeSummaryFragment } from '@/api/schema';
import { openShareSheet } from '@/app/links/openShareSheet';
import { makeTestID } from '@/app/testing/testId';
import { useSetUserError } from '@/app/store/useUserError';
import { useProfileFirstName } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { appLinks } from '@/navigation/links/appLinks';
import { RECIPE_DETAIL_PATH } from '@/navigation/links/paths/homeLinks';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Header } from '@/ui/headers/Header';
import { useFavoriteRecipeActions } from '../favorites/useFavoriteRecipeActions';
import { useIsFavoriteRecipe } from '../favorites/useFavoriteRecipeIds';
import { trackRecipeShareEvent } from '../recipeEvents';
import { FavoriteRecipeButton } from '../tiles/FavoriteRecipeButton';

/**
 * The page derives the height and the paddings of its bar from this, so a change here moves the
 * bar's thresholds too.
 */
export const RECIPE_BUTTON_SIZE = 40;

/** The recipe has no header: its buttons lie on the picture. */
export function RecipeBackButton() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  return (
    <View style={styles.button}>
      <Header.BackButton
        backButtonIcon="FunctionalBack"
        accessibilityLabel={t('accessibility:navButtons.back')}
        accessibilityHint={t('accessibility:navButtons.backHint')}
        testID={makeTestID('headerBackButton')}
        onPress={navigation.goBack}
        style={styles.icon}
      />
    </View>
  );
}

/**
 * Returns the two buttons without a view around them; the row and the gap between them are up to
 * the parent.
 */
export function FavoriteAndShareButtons({ recipe }: { recipe: RecipeSummaryFragment }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Until it is known whether the recipe is a favorite, the button shows that it isn't.
  const { isFavorite = false } = useIsFavoriteRecipe({ id: recipe.id });
  const { handleToggleFavoriteRecipe } = useFavoriteRecipeActions();
  const share = useShareRecipe(recipe);
  return (
    <>
      <FavoriteRecipeButton
        isFavorite={isFavorite}
        style={styles.button}
        onPress={() => handleToggleFavoriteRecipe({ isFavorite, recipe })}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('accessibility:Recipe.Share.Share.AccessibilityLabel')}
        accessibilityHint={t('accessibility:Recipe.Share.Share.AccessibilityHint')}
        testID={makeTestID('recipeDetailShareButton')}
        onPress={share}
        style={styles.button}
      >
        <Icon source="FunctionalExport" color={theme.colors.colorNeutral700} />
      </Pressable>
    </>
  );
}

/**
 * Returns the handler for the share button. It is made anew with each render, so it uses the
 * current first name and recipe.
 */
function useShareRecipe(recipe: RecipeSummaryFragment) {
  const { t } = useTranslation();
  const { firstName } = useProfileFirstName({ withUserFeedback: true });
  const setUserError = useSetUserError();
  // The message starts with the first name if there is one, and otherwise with the text itself. A
  // recipe without a name goes by its id in the subject. Whatever fails in opening the sheet ends
  // up as a user error, so no promise is left without a handler.
  return () => {
    void openShareSheet({
      url: appLinks.universal(RECIPE_DETAIL_PATH, { recipeId: recipe.id }),
      message: `${[firstName, t('Recipe.Detail.Share.Message')].filter(Boolean).join(' ')} `,
      subject: recipe.name ?? recipe.id,
    }).catch((error: unknown) =>
      setUserError({
        error,
        tracking: { topic: 'something went wrong while sharing the recipe' },
      }),
    );
    // Doesn't wait for the sheet, so it counts the press, whether or not the customer goes on to
    // share.
    trackRecipeShareEvent(recipe);
  };
}

/**
 * Equal width and height from the same constant keep the buttons square and in step with the
 * page's bar.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RECIPE_BUTTON_SIZE,
    height: RECIPE_BUTTON_SIZE,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral100,
  },
  /** No title follows it here. */
  icon: { marginRight: 0 },
}));
