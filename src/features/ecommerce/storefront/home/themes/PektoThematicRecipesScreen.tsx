/*
 * Lists the themes as cards in two columns, and a press on a card opens its recipes through
 * useOpenTheme. A spinner comes first, then either the list or a failure with a way to try again.
 */
import { FlatList, useWindowDimensions } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionBanner } from '@/ui/banners/ActionBanner';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useOpenTheme } from './useOpenTheme';
import { usePektoThematicRecipes } from './usePektoThematicRecipes';

/** All themes that editors have put together. */
export function PektoThematicRecipesScreen() {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The two cards leave 2 × spacing.l of the window free, and the gap between them and the padding
  // at both sides, 3 × spacing.m, have to fit in there. If spacing.l were 24, a window of 390
  // would give cards 171 wide and 136.8 high.
  const cardWidth = useWindowDimensions().width / 2 - theme.spacing.l;
  const openTheme = useOpenTheme();
  const { thematicRecipes, isLoading, isError, refetch } = usePektoThematicRecipes();
  if (isLoading) return <ActivityIndicator />;
  if (isError) return <FailureState onRetry={refetch} />;
  return (
    <FlatList
      data={thematicRecipes}
      numColumns={2}
      keyExtractor={({ title }, index) => title ?? String(index)}
      renderItem={({ item }) => (
        <ActionBanner
          roundedBorders
          showChevron={false}
          imageUrl={item.imageUrl ?? ''}
          title={item.title ?? undefined}
          titleStyle={FontStyles.fontStyleBodyBold}
          onPress={() => openTheme(item)}
          style={{ width: cardWidth }}
          imageStyle={{ height: cardWidth / 1.25 }}
        />
      )}
      style={styles.screen}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.content}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { gap: spacing.m, padding: spacing.m },
  row: { gap: spacing.m },
}));
