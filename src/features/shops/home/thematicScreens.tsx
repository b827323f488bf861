/*
 * Two screens that open from the themes of the home page: one lists the products of a single
 * theme, the other shows the recipe themes as a grid of two columns. Both read the same hooks that
 * supply the home's content and receive no content through the route; the product screen gets just
 * a position. On failure both offer a retry through the hook's refetch.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { DKMProductsList } from '@/features/lists';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { FontStyles } from '@/theme/fontStyles';
import { imageShopsPartnerBackupBackground } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionBanner } from '@/ui/banners/ActionBanner';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useDKMAEMData } from './useDKMAEMData';
import { useDKMThematicSwimlanes } from './useDKMThematicSwimlanes';
import { useOpenRecipeTheme } from './useOpenRecipeTheme';

/**
 * Lives outside the component, so each render passes the same object.
 */
const TRACKING = { list: 'related products' };

/** All products of one theme of the home page. */
export function DKMThematicSwimlanesScreen() {
  const { index } = useRoute<RouteProp<RouteParameters, 'DKM_THEMATIC_PRODUCTS_SCREEN'>>().params;
  const { thematicSwimlanes, isLoading, isError, refetch } = useDKMThematicSwimlanes();
  // Another language or store can have fewer themes.
  const theme = thematicSwimlanes[index];
  // Runs before the return for errors, because it is a hook. The title is empty while the themes
  // load or when the index points past the last one; in that second case the list below is empty
  // as well.
  useNavTitle(theme?.assortmentTitle ?? '');
  if (isError) return <FailureState onRetry={refetch} />;
  return (
    <DKMProductsList
      data={theme?.products ?? []}
      isLoading={isLoading}
      refetch={refetch}
      tracking={TRACKING}
    />
  );
}

/** Everything that the editors have to cook. */
export function DKMThematicRecipesScreen() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { isLoadingAEMData, isError, refetch, thematicRecipes } = useDKMAEMData();
  const openTheme = useOpenRecipeTheme();
  // Half the window less a margin, so that two cards fit in a row. If the window is 400 wide and
  // spacing.l is 24, a card is 200 - 24 = 176 wide and its picture at most 176 / 1.25 = 140.8
  // high. It follows the window, so turning the device resizes the cards.
  const width = useWindowDimensions().width / 2 - theme.spacing.l;
  if (isLoadingAEMData) return <ActivityIndicator />;
  if (isError) return <FailureState onRetry={refetch} />;
  // A theme without a title is keyed by its position. The width is set inline as it changes with
  // the window, while the other card styles come from the theme.
  return (
    <FlatList
      data={thematicRecipes}
      numColumns={2}
      keyExtractor={({ title }, index) => title ?? `${index}`}
      style={styles.page}
      contentContainerStyle={styles.content}
      renderItem={({ item: recipes }) => (
        <View style={[styles.card, { width }]}>
          <ActionBanner
            roundedBorders
            maxImageHeight={width / 1.25}
            imageUrl={recipes.imageUrl ?? ''}
            defaultSource={imageShopsPartnerBackupBackground}
            titleStyle={styles.title}
            title={recipes.title ?? undefined}
            showChevron={false}
            onPress={() => openTheme(recipes)}
          />
        </View>
      )}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { padding: spacing.m },
  card: { marginRight: spacing.m, marginBottom: spacing.m },
  title: FontStyles.fontStyleBodyBold,
}));
