/*
 * Shows recipes as a strip of tiles, with a title and a button if the caller gives them. The
 * incoming list may hold nulls, so it is first cleaned and cut to length. What is left then
 * decides between a loader, nothing at all and the strip. The press handler and the tracking name
 * pass unchanged to each tile.
 */
import { memo, useCallback, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { RecipeSummaryFragment } from '@/api/schema';
import { SwimlaneLoader } from '@/ui/loaders/SwimlaneLoader';
import { Swimlane } from '@/ui/products/Swimlane';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListedRecipe } from './ListedRecipe';
import { VerticalRecipeTileContentLoader } from './RecipeTileLoaders';

export type RecipesSwimlaneProps = {
  recipes: readonly (RecipeSummaryFragment | null)[];
  isLoading?: boolean;
  title?: string;
  /** Together with `onPressShowAll`. */
  buttonTitle?: string;
  onPressShowAll?: () => void;
  onPressRecipeTile: (recipe: RecipeSummaryFragment) => void;
  trackingList: string;
  /**
   * Counts real recipes, since nulls are dropped before the cut. Defaults to 6.
   */
  numberOfRecipesToShow?: number;
  style?: StyleProp<ViewStyle>;
  scrollContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A titled strip of recipes. Without any there is no title either. */
export const RecipesSwimlane = memo(function RecipesSwimlane({
  recipes,
  isLoading = false,
  title,
  buttonTitle,
  onPressShowAll,
  onPressRecipeTile,
  trackingList,
  numberOfRecipesToShow = 6,
  style,
  scrollContainerStyle,
  testID,
}: RecipesSwimlaneProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Filtering has to come before the cut, or a null would use up a place: with a limit of 2, [a,
  // null, b, c] gives a and b, not a alone.
  const shown = useMemo(
    () => recipes.filter((recipe) => recipe !== null).slice(0, numberOfRecipesToShow),
    [recipes, numberOfRecipesToShow],
  );
  // Keeps its identity until the handler or the tracking name changes, so a caller that passes a
  // new function on each render undoes this. The index is the place among the shown recipes, not
  // in the incoming list.
  const renderItem = useCallback(
    ({ item, index }: { item: RecipeSummaryFragment; index: number }) => (
      <ListedRecipe
        direction="vertical"
        recipe={item}
        index={index}
        trackingList={trackingList}
        onPress={onPressRecipeTile}
      />
    ),
    [onPressRecipeTile, trackingList],
  );
  // Comes before the empty check, so a list that is still empty while loading shows the loader
  // instead of vanishing. Recipes that are already there are hidden too. The hooks stay above both
  // early returns, as their order may not change between renders.
  if (isLoading) {
    return (
      <SwimlaneLoader containerStyle={style}>
        <VerticalRecipeTileContentLoader />
      </SwimlaneLoader>
    );
  }
  if (shown.length === 0) return null;
  return (
    <Swimlane
      title={title}
      buttonTitle={buttonTitle}
      onPress={onPressShowAll}
      containerStyle={style}
      testID={testID}
      data={shown}
      keyExtractor={getId}
      renderItem={renderItem}
      scrollContainerStyle={[styles.strip, scrollContainerStyle]}
    />
  );
});

/**
 * Serves as the list key, so the same recipe twice in the strip would give a duplicate key.
 */
const getId = ({ id }: RecipeSummaryFragment) => id;

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  strip: { gap: spacing.m, paddingTop: spacing.m, paddingHorizontal: spacing.m },
}));
