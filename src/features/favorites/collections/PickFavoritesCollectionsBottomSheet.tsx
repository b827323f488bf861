/*
 * Shows the favourites row and a row for each collection, and closes a moment after a choice. Two
 * queries feed it, the favourite ids and the collections with their product numbers, and both must
 * be there before rows appear. useCollectionChoice turns presses into changes and reports back
 * through onDone, which starts the closing timer. The button for a new collection stands below the
 * rows, the empty state and the failure alike.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { toAnswer } from '@/app/cache/answer';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { useFavoriteCollectionsWithTechnicalArticleNumbers } from '../data/useFavoriteCollections';
import { useFavoriteProductIds } from '../data/useFavoriteProductIds';
import type { NumberedProduct } from '../domain/favoriteProduct';
import { FavoritesCollectionBottomSheetItem } from './FavoritesCollectionBottomSheetItem';
import { useCollectionChoice } from './useCollectionChoice';

type Props = {
  product: NumberedProduct;
  /**
   * A collection just made for this product. It is handed on as newCollectionId, and the product
   * goes in once the collection turns up in the list.
   */
  collectionId?: string;
  closeBottomSheet: () => void;
  createNewFavoriteCollection: () => void;
};

const ROW_HEIGHT = 94;
/**
 * Caps the height of the list, not its length: two collections get 188, and from three on it stays
 * at 282 and scrolls.
 */
const MOST_ROWS = 3;

/** Where a favourite stands, and a way to put it elsewhere. */
export function PickFavoritesCollectionsBottomSheet({
  product,
  collectionId,
  closeBottomSheet,
  createNewFavoriteCollection,
}: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Tells apart not known yet, failed, and some; whatever else remains is counted as 0 favourites
  // below.
  const favorites = toAnswer(useFavoriteProductIds());
  const collections = useFavoriteCollectionsWithTechnicalArticleNumbers();
  const { favoriteCollections } = collections;

  // Held in a ref, since a new timer needn't draw the sheet again and the clean-up has to find the
  // latest one.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A sheet that goes away earlier, by the close button for instance, takes its timer along, so
  // closeBottomSheet isn't called later for a sheet that is gone.
  useEffect(() => () => clearTimeout(closing.current), []);
  // Stands above the early return for loading, because hooks have to run in the same order on
  // every render.
  const choice = useCollectionChoice({
    product,
    collections: favoriteCollections,
    newCollectionId: collectionId,
    // The last call wins: after an addition that asked for 750 ms, a press that asks for 250 ms
    // drops the first timer and starts its own, so the sheet closes once.
    onDone(delay) {
      clearTimeout(closing.current);
      closing.current = setTimeout(closeBottomSheet, delay);
    },
  });

  // Comes before the check for failure. As long as either query is still on its way the spinner
  // stays, even if the other has failed already.
  if (favorites.is === 'unknown' || collections.isLoading) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator />
      </View>
    );
  }
  return (
    <View>
      <View style={styles.header}>
        <Text.Body medium accessibilityRole="header" style={styles.title}>
          {t('Favorites.BottomSheet.Title')}
        </Text.Body>
        <CloseButton
          onClose={closeBottomSheet}
          color={theme.colors.colorNeutral999}
          accessibilityLabel={t('accessibility:Global.CloseModal')}
        />
      </View>
      {favorites.is === 'failed' || !collections.isKnown ? (
        // Whoever unmarks a product takes it out of its collections too, so both have to be known.
        <FailureState
          isPage={false}
          contentStyle={styles.failure}
          onRetry={() => {
            // Asks again for what is missing and leaves alone what is already known; both can be
            // the case at once.
            if (favorites.is === 'failed') favorites.retry();
            if (!collections.isKnown) void collections.refetch();
          }}
        />
      ) : (
        <>
          <FavoritesCollectionBottomSheetItem
            isAllFavorites
            name={t('Favorites.Title')}
            itemCount={favorites.is === 'some' ? favorites.value.length : 0}
            isChecked={choice.isFavorite}
            onPress={choice.toggleAllFavorites}
          />
          <SectionHeader title={t('Favorites.SectionHeader.Title')} />
          {favoriteCollections.length > 0 ? (
            <ScrollView
              nestedScrollEnabled
              showsVerticalScrollIndicator={false}
              style={{ maxHeight: ROW_HEIGHT * Math.min(favoriteCollections.length, MOST_ROWS) }}
            >
              {favoriteCollections.map((collection) => (
                <FavoritesCollectionBottomSheetItem
                  key={collection.collectionId}
                  name={collection.name}
                  itemCount={collection.itemCount}
                  isChecked={choice.isIn(collection)}
                  onPress={() => choice.toggleFavoritesCollection(collection)}
                />
              ))}
            </ScrollView>
          ) : (
            <EmptyState
              icon="ToolsFavouriteInactive"
              title={t('Profile.FavoritesCollections.EmptyState.Title')}
              body={t('Profile.FavoritesCollections.EmptyState.SubTitle')}
              style={styles.empty}
            />
          )}
        </>
      )}
      <View style={styles.footer}>
        <Button.Tertiary
          iconSource="FunctionalPlus"
          title={t('Favorites.FavoriteCollection.Button.Title')}
          testID={makeTestID('addFavoriteCollectionButton')}
          onPress={createNewFavoriteCollection}
        />
      </View>
    </View>
  );
}

/**
 * The loading area takes 0.3 of the height in metrics, 240 of 800 for example, so the sheet has
 * some size before its rows are there.
 */
const themedStyles = ThemedStyleSheet.create(({ metrics, spacing }) => ({
  loading: { minHeight: 0.3 * metrics.height },
  header: { flexDirection: 'row', alignItems: 'center', padding: spacing.m },
  title: { flex: 1 },
  failure: { paddingVertical: spacing.l },
  empty: { minHeight: 200 },
  footer: { minHeight: 75, justifyContent: 'center' },
}));
