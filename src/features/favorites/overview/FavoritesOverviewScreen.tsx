/*
 * Shows a preview of all favourites above a grid with one card for each loaded collection. Two
 * independent queries feed it, and their states are combined so that one can fail while the
 * other's result stays visible. Pressing a preview opens the detail screen, with the id of the
 * collection or without one for all favourites. Coming back to the screen, pulling it down and
 * pressing retry all run the same refetch of both queries. The button at the bottom opens a sheet
 * to create a collection.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { useTranslation } from '@/i18n/useTranslation';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { getPageName } from '@/navigation/pageName';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { FABFlatList } from '@/ui/lists/FABFlatList';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { useNameSheet } from '@/ui/sheets/useNameSheet';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { CreateFavoritesCollectionBottomSheet } from '../collections/CreateFavoritesCollectionBottomSheet';
import { useFavoriteCollectionsWithProducts } from '../data/useFavoriteCollectionsWithProducts';
import { useFavorites } from '../data/useFavoriteLists';
import { CollectionListContentLoader } from './CollectionListContentLoader';
import { FavoritesPreview } from './FavoritesPreview';
import { MAX_PREVIEW_PICTURES } from './previewPictures';

/**
 * A preview has no cells for further products, so no more are loaded; the count shown comes from
 * `total` and not from the loaded products.
 */
const PREVIEW = { limit: MAX_PREVIEW_PICTURES };

/** All favourites, and the collections into which the customer has sorted them. */
export function FavoritesOverviewScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'FAVORITES_OVERVIEW_SCREEN'>>();
  // The screen can be opened without parameters. `shop` isn't used here but handed on to the
  // detail screen.
  const { shop = 'all', presentation } = params ?? {};
  const showNameSheet = useNameSheet();
  const favorites = useFavorites(PREVIEW);
  const collections = useFavoriteCollectionsWithProducts(PREVIEW);
  const { favoriteCollections } = collections;
  const isLoading = favorites.isLoading || collections.isLoading;
  // One promise for both queries, which settles as fulfilled only after both are back.
  const refetch = () => Promise.all([favorites.refetch(), collections.refetch()]);

  // A layout effect runs before the screen is painted, so the presentation doesn't change visibly.
  // Without the parameter the navigator's own setting stays.
  useLayoutEffect(() => {
    if (presentation) navigation.setOptions({ presentation });
  }, [navigation, presentation]);
  // Favourites and collections may have changed on other screens in the meantime. While a first
  // load is under way there is nothing to renew, and a second request would be wasted.
  useScreenFocusEvent(() => {
    if (!isLoading) void refetch();
  });

  // The hooks have to stay above these returns, since React needs the same hooks in each render.
  if (isLoading) return isPhone ? <CollectionListContentLoader /> : <ActivityIndicator />;
  // The whole page gives way to the failure only if neither query has brought anything.
  if (favorites.hasFailed && collections.hasFailed) return <FailureState onRetry={refetch} />;

  // Both failures have been dealt with above, so from here on at most one part has failed.
  const isPartMissing = favorites.hasFailed || collections.hasFailed;
  // A failed query says nothing about how much there is, so the page counts as empty only when
  // both have answered. With no favourites and failed collections, the header shows a count of 0
  // and a small failure with a retry, not the invitation of the empty state.
  const isEmpty =
    !isPartMissing && favorites.favorites.length === 0 && favoriteCollections.length === 0;
  // With three favourites and no collection the grid is empty but the page is not: the header
  // shows the three, and the empty component stays out. The null values of the schema become
  // undefined on the way to the detail screen, whose parameters allow no null.
  return (
    <FABFlatList
      data={favoriteCollections}
      numColumns={2}
      keyExtractor={(collection) => collection.collectionId ?? ''}
      columnWrapperStyle={styles.columns}
      renderItem={({ item: { collectionId, name, itemCount, products } }) => (
        <View style={styles.card}>
          <FavoritesPreview
            layout="card"
            title={name ?? ''}
            itemCount={itemCount ?? 0}
            favoriteProducts={products}
            onPress={() =>
              navigation.navigate('FAVORITES_DETAIL_SCREEN', {
                id: collectionId ?? undefined,
                name: name ?? undefined,
                trackingName: getPageName('FAVORITES_DETAIL_SCREEN', name),
                shop,
              })
            }
          />
        </View>
      )}
      ListHeaderComponent={
        isEmpty ? undefined : (
          <View>
            {!favorites.hasFailed && (
              <View style={styles.all}>
                <FavoritesPreview
                  layout="listItem"
                  icon="ToolsFavouriteActive"
                  title={t('Favorites.Title')}
                  itemCount={favorites.total}
                  favoriteProducts={favorites.favorites}
                  onPress={() => navigation.navigate('FAVORITES_DETAIL_SCREEN', { shop })}
                />
              </View>
            )}
            {isPartMissing && (
              <FailureState isPage={false} onRetry={refetch} contentStyle={styles.missing} />
            )}
            {favoriteCollections.length > 0 && (
              <SectionHeader title={t('Favorites.SectionHeader.Title')} />
            )}
          </View>
        )
      }
      ListEmptyComponent={
        isEmpty ? (
          <EmptyState
            icon="ToolsFavouriteInactive"
            title={t('Profile.Favorites.EmptyState.Title')}
            body={t('Profile.Favorites.EmptyState.SubTitle')}
            contentStyle={styles.content}
          />
        ) : undefined
      }
      refreshControl={<RefreshControl onRefresh={refetch} />}
      fabPermanentExpanded
      fabIcon="FunctionalPlus"
      fabText={t('Favorites.FavoriteCollection.Button.Title')}
      fabOnPress={() =>
        showNameSheet((close) => (
          <CreateFavoritesCollectionBottomSheet onClose={close} onSuccessCreateCollection={close} />
        ))
      }
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Each card has `spacing.s` on both sides and so has the row. With a spacing of 8 that makes 16 at
 * the edges and 16 between two cards.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  content: { backgroundColor: colors.colorNeutral000 },
  all: { padding: spacing.m },
  missing: { paddingVertical: spacing.l, backgroundColor: colors.colorNeutral000 },
  columns: { marginTop: spacing.m, paddingHorizontal: spacing.s },
  // Alone in its row, a card stays as wide as the others.
  card: { width: '50%', paddingHorizontal: spacing.s },
}));
