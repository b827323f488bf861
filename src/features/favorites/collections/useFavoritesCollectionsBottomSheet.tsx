/*
 * Opens the sheet that picks collections, and from it the sheet that names a new one. Once a
 * collection has been made, the function calls itself with the new id, so the picking sheet comes
 * up again and puts the same product in.
 */
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useNameSheet } from '@/ui/sheets/useNameSheet';
import type { NumberedProduct } from '../domain/favoriteProduct';
import { CreateFavoritesCollectionBottomSheet } from './CreateFavoritesCollectionBottomSheet';
import { PickFavoritesCollectionsBottomSheet } from './PickFavoritesCollectionsBottomSheet';

type Request = {
  product: NumberedProduct;
  /** The collection that was just made for the product, which goes in at once. */
  collectionId?: string;
};

/** Asks into which collections a product shall go. */
export function useFavoritesCollectionsBottomSheet() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const showNameSheet = useNameSheet();

  // The component uses close before it has a value, which works because the arrow reads it when
  // the sheet closes and not while it is being set up.
  function showFavoritesCollectionsBottomSheet({ product, collectionId }: Request) {
    // Closes this sheet only, not one that was opened since.
    const close = showBottomSheet({
      component: (
        <PickFavoritesCollectionsBottomSheet
          product={product}
          collectionId={collectionId}
          closeBottomSheet={() => close()}
          createNewFavoriteCollection={() =>
            showNameSheet((closeName) => (
              <CreateFavoritesCollectionBottomSheet
                onClose={closeName}
                onSuccessCreateCollection={(createdId) =>
                  showFavoritesCollectionsBottomSheet({ product, collectionId: createdId })
                }
              />
            ))
          }
        />
      ),
      props: {
        withHandle: false,
        scrollViewProps: { scrollEnabled: false, keyboardShouldPersistTaps: 'handled' },
      },
    });
  }
  // The close function given out here is the general one from useBottomSheetActions, unlike the
  // close inside, which belongs to a single opening.
  return {
    showFavoritesCollectionsBottomSheet,
    closeFavoritesCollectionsBottomSheet: closeBottomSheet,
  };
}
