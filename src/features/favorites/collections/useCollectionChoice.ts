import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { haptics } from '@/platform/haptics';
import { useToast } from '@/ui/toasts/useToast';
import { setInCollection } from '../changes/collectionContent';
import { setFavorite } from '../changes/productChanges';
import type { FavoriteCollection } from '../data/useFavoriteCollections';
import { useIsFavoriteProduct } from '../data/useIsFavoriteProduct';
import { type NumberedProduct, pickFavorite } from '../domain/favoriteProduct';

type Choice = {
  product: NumberedProduct;
  collections: readonly FavoriteCollection[];
  /** Just made for the product, which goes in by itself. */
  newCollectionId?: string;
  /** The sheet may close, after so many milliseconds. */
  onDone: (delay: number) => void;
};

/** Long enough to see the tick. */
const TICK_SEEN = 250;
/** Nobody has pressed anything, so it takes longer to see what happens. */
const ADDITION_SEEN = 750;
const MARKED = 'your product was succesfully marked as favorite';
const UNMARKED = 'your product was succesfully unmarked as favorite';

/** What the rows of the collections sheet do. */
export function useCollectionChoice({ product, collections, newCollectionId, onDone }: Choice) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { technicalArticleNumber } = product;
  const { isFavoriteProduct: isFavorite } = useIsFavoriteProduct(technicalArticleNumber);

  const isIn = (collection: FavoriteCollection) =>
    collection.technicalArticleNumbers.includes(technicalArticleNumber);

  function put(collection: FavoriteCollection, toBeIn: boolean) {
    const { collectionId, name: collectionName } = collection;
    setInCollection({ collectionId, product: pickFavorite(product), isIn: toBeIn });
    showToast({
      text: toBeIn
        ? t('Favorites.FavoriteCollection.Toast.AddToCollection', { collectionName })
        : t('Favorites.FavoriteCollection.Toast.RemoveFromCollection', { collectionName }),
      tracking: { topic: MARKED },
    });
  }

  // The sheet stands a moment longer: the second of a double press would take back the first.
  const pressedRows = useRef(new Set<string>());
  function isFirstPress(row: string) {
    const isFirst = !pressedRows.current.has(row);
    pressedRows.current.add(row);
    return isFirst;
  }

  function toggleAllFavorites() {
    if (!isFirstPress('all favorites')) return;
    haptics.success();
    // What is no favourite can be in no collection either.
    if (isFavorite) for (const collection of collections.filter(isIn)) put(collection, false);
    setFavorite({ product: pickFavorite(product), isFavorite: !isFavorite });
    showToast({
      text: t(
        isFavorite ? 'Favorites.UnmarkFavorite.Toast.Title' : 'Favorites.MarkFavorite.Toast.Title',
      ),
      tracking: { topic: isFavorite ? UNMARKED : MARKED },
    });
    onDone(TICK_SEEN);
  }

  function toggleFavoritesCollection(collection: FavoriteCollection) {
    if (!isFirstPress(collection.collectionId)) return;
    haptics.success();
    put(collection, !isIn(collection));
    onDone(TICK_SEEN);
  }

  const created = collections.find(({ collectionId }) => collectionId === newCollectionId);
  const isAdded = useRef(false);
  const addToCreated = useEffectEvent((collection: FavoriteCollection) => {
    // Once for each opening: were it refused, it would be tried again and again.
    if (isAdded.current) return;
    isAdded.current = true;
    if (!isIn(collection)) put(collection, true);
    onDone(ADDITION_SEEN);
  });
  useEffect(() => {
    if (created) addToCreated(created);
  }, [created]);

  return { isFavorite, isIn, toggleAllFavorites, toggleFavoritesCollection };
}
