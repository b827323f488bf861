import { FlatList } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { DIMENSIONS, Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionBanner } from '@/ui/banners/ActionBanner';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useOpenTheme } from './useOpenTheme';
import { usePektoThematicRecipes } from './usePektoThematicRecipes';

const CARD_WIDTH = Metrics.width / 2 - DIMENSIONS.spacing.l;

/** All themes that editors have put together. */
export function PektoThematicRecipesScreen() {
  const { styles } = useThemedStyles(themedStyles);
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
          style={styles.card}
          imageStyle={styles.image}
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
  card: { width: CARD_WIDTH },
  image: { height: CARD_WIDTH / 1.25 },
}));
