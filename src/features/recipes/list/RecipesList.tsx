/*
 * Draws recipes as a virtualized list that asks for more when its end is reached. The parent owns
 * the recipes and the paging state; this list only decides when to call fetchNextPage. A press on
 * a row opens the detail screen with that row's summary.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { FlatList } from 'react-native';
import type { RecipeSummaryFragment } from '@/api/schema';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import { EmptyState, type EmptyStateProps } from '@/ui/states/EmptyState';
import { ListedRecipe } from '../tiles/ListedRecipe';

type Props = {
  /**
   * Each id must occur once, as it is the key of its row.
   */
  recipes: readonly RecipeSummaryFragment[];
  /**
   * Without it an empty list shows no message.
   */
  emptyState?: Pick<EmptyStateProps, 'icon' | 'title' | 'body' | 'children'>;
  isFetchingNextPage?: boolean;
  isNextPageError?: boolean;
  /**
   * May be left out for a list that has no further pages; reaching the end then does nothing.
   */
  fetchNextPage?: () => void;
  trackingList: string;
};

/** Recipes one below the other. */
export const RecipesList = memo(function RecipesList({
  recipes,
  emptyState,
  isFetchingNextPage = false,
  isNextPageError = false,
  fetchNextPage,
  trackingList,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const open = useCallback(
    (recipeSummary: RecipeSummaryFragment) =>
      navigation.navigate('RECIPE_DETAIL', { recipeSummary }),
    [navigation],
  );
  return (
    <FlatList
      data={recipes}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <ListedRecipe recipe={item} index={index} trackingList={trackingList} onPress={open} />
      )}
      maxToRenderPerBatch={5}
      windowSize={5}
      onEndReached={() => {
        // Reaching the end twice during one fetch asks only once. After a failure scrolling no
        // longer asks, and the footer's retry is the way on.
        if (!isFetchingNextPage && !isNextPageError) fetchNextPage?.();
      }}
      ListFooterComponent={
        <NextPageFooter
          isFetching={isFetchingNextPage}
          hasFailed={isNextPageError}
          onRetry={fetchNextPage}
        />
      }
      ListEmptyComponent={
        emptyState ? <EmptyState {...emptyState} contentStyle={styles.list} /> : undefined
      }
      keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      style={styles.list}
    />
  );
});

/**
 * With flexGrow the content fills the height even when there are few rows or none, which gives the
 * empty state room.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, flexGrow: 1 },
}));
