/*
 * Lays out one recipe as a row or as a card from the same parts: a pressable area with picture,
 * title, facts and logo, and beside it a heart or a menu button. The direction picks the styles
 * and also what is told, as a card leaves out course and portions. The tile holds no state, so the
 * heart and the effect of each press come from the caller, such as ListedRecipe.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RecipeSummaryFragment } from '@/api/schema';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';
import { FavoriteRecipeButton } from './FavoriteRecipeButton';
import { RecipeImage } from './RecipeImage';
import { RecipeInfo } from './RecipeInfo';
import {
  HORIZONTAL_RECIPE_TILE_HEIGHT,
  HORIZONTAL_TILE_RECIPE_IMAGE_SIZE,
  VERTICAL_RECIPE_TILE_HEIGHT,
  VERTICAL_RECIPE_TILE_WIDTH,
  VERTICAL_TILE_RECIPE_IMAGE_HEIGHT,
} from './recipeTileSizes';

/**
 * The summary carries no portions of its own here. Who knows them adds them, and otherwise that
 * fact is left out.
 */
export type TileRecipe = RecipeSummaryFragment & { servings?: number | null };

/**
 * memo compares these one by one by identity, so a new handler or style object on each render
 * draws the tile again.
 */
export type RecipeTileProps = {
  recipe: TileRecipe;
  /** A row of a list, or a card of a strip. */
  direction?: 'horizontal' | 'vertical';
  isFavorite?: boolean;
  onPress?: () => void;
  onPressFavorite?: () => void;
  /** In place of the heart: more that can be done with the recipe. */
  onPressOtherMenu?: () => void;
  /**
   * Goes last onto the outer view, so it can override the width or border of a row or card.
   */
  style?: StyleProp<ViewStyle>;
};

/** A recipe wherever recipes are listed. */
export const RecipeTile = memo(function RecipeTile({
  recipe,
  direction = 'horizontal',
  isFavorite = false,
  onPress,
  onPressFavorite,
  onPressOtherMenu,
  style,
}: RecipeTileProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  const { name, images, storeType, course, servings } = recipe;
  const isCard = direction === 'vertical';
  // A duration of 0 or null becomes undefined, which keeps it out of both the facts and the spoken
  // label.
  const duration = recipe.duration
    ? t('Recipes.Detail.Duration', { duration: recipe.duration })
    : undefined;
  // Cards don't get it even when `servings` is known.
  const portions =
    !isCard && servings ? t('Recipes.Detail.Portions', { portions: servings }) : undefined;

  // It stands beside the pressable area and not inside it, so that it is a button of its own for
  // touch and for screen readers. On a card it is placed absolutely over the corner of the
  // picture, and being drawn after the area it lies on top.
  const heart = onPressFavorite && !onPressOtherMenu && (
    <FavoriteRecipeButton
      isFavorite={isFavorite}
      onPress={onPressFavorite}
      style={isCard ? styles.cardHeart : styles.rowButton}
    />
  );
  // A card keeps to two lines, while a row lets the accessibility helper set the limit, as it can
  // grow downwards in its list.
  const title = (
    <Text.Body medium numberOfLines={isCard ? 2 : accessibleNumberOfLines(2)} style={styles.title}>
      {name}
    </Text.Body>
  );
  const logo = storeType && (
    <Icon source={getStoreLogoIcon(storeType, 'freeform')} color={theme.colors.colorNeutral800} />
  );
  // The spoken label follows what is visible: a row named 'Soup' with course 'Main' and nothing
  // else reads 'Soup, Main', and as a card just 'Soup'. Only the first image is used, and without
  // images RecipeImage shows its icon.
  return (
    <View style={[isCard ? styles.card : styles.row, style]}>
      <PressableArea
        accessibilityRole="button"
        accessibilityLabel={[name, duration, !isCard && course, portions]
          .filter(Boolean)
          .join(', ')}
        onPress={onPress}
        style={({ pressed }) => [
          isCard ? styles.cardArea : styles.rowArea,
          pressed && styles.pressed,
        ]}
      >
        <RecipeImage uri={images?.[0]} style={isCard ? styles.cardPicture : styles.rowPicture} />
        <View style={isCard ? styles.cardTexts : styles.rowTexts}>
          {title}
          <RecipeInfo
            duration={duration}
            course={isCard ? undefined : course}
            servings={portions}
          />
          {logo}
        </View>
      </PressableArea>
      {heart}
      {onPressOtherMenu && !onPressFavorite && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('accessibility:navButtons.options')}, ${name}`}
          onPress={onPressOtherMenu}
          style={styles.rowButton}
        >
          <Icon source="FunctionalOtherMenu" color={theme.colors.colorNeutral700} />
        </Pressable>
      )}
    </View>
  );
});

/**
 * Rows and cards have a `minHeight` and no fixed height, so larger text stretches them instead of
 * being cut. RecipeTileLoaders draws the same layout, partly with plain numbers, so a change of
 * sizes or spacing here needs one there too. `pressed` fades the area alone, and the heart or menu
 * button stays as it is.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  pressed: { opacity: 0.7 },
  title: { flexShrink: 1 },
  row: {
    flexDirection: 'row',
    minHeight: HORIZONTAL_RECIPE_TILE_HEIGHT,
    padding: spacing.m,
    gap: spacing.s,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral100,
    backgroundColor: colors.colorNeutral000,
  },
  rowArea: { flex: 1, flexDirection: 'row', gap: spacing.m },
  rowPicture: {
    width: HORIZONTAL_TILE_RECIPE_IMAGE_SIZE,
    height: HORIZONTAL_TILE_RECIPE_IMAGE_SIZE,
    borderRadius: borderRadius.m,
  },
  rowTexts: { flex: 1, gap: spacing.s },
  rowButton: { alignSelf: 'flex-start' },
  card: {
    width: VERTICAL_RECIPE_TILE_WIDTH,
    minHeight: VERTICAL_RECIPE_TILE_HEIGHT,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
  },
  cardArea: { flex: 1, borderRadius: borderRadius.m },
  // The card itself cuts nothing off: the ring around what has the keyboard stands outside.
  cardPicture: {
    width: '100%',
    height: VERTICAL_TILE_RECIPE_IMAGE_HEIGHT,
    borderTopLeftRadius: borderRadius.m,
    borderTopRightRadius: borderRadius.m,
  },
  cardTexts: { flex: 1, justifyContent: 'space-between', gap: spacing.s, padding: spacing.m },
  cardHeart: {
    position: 'absolute',
    top: spacing.s,
    right: spacing.s,
    padding: spacing.xs,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
  },
}));
