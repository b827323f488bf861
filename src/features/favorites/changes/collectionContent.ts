/*
 * Defines one change for both directions, with isIn choosing between adding and deleting. The send
 * step picks its document by it, and the showIn steps rewrite cached answers from the same
 * variables. The two lists of collections are edited in both directions through editCollection,
 * which finds the collection by its id. The product lists of the collection itself are edited on a
 * removal alone: on an addition whenTakenOut hands them back untouched.
 */
import { defineChange } from '@/app/cache/changes/defineChange';
import { Analytics } from '@/identity/analytics/analytics';
import { FAVORITES_KEYS } from '../data/queryKeys';
import type { NumberedProduct } from '../domain/favoriteProduct';
import { mapProductToTrackedFavorite } from '../domain/trackedFavorite';
import {
  addProductToFavoriteCollectionDocument,
  deleteProductFromFavoriteCollectionDocument,
} from '../operations';
import { explainRefusal } from './explainRefusal';
import { editCollection, ofCollection } from './shownCollections';
import { withoutProduct } from './withoutProduct';

type SetInCollection = {
  collectionId: string;
  product: NumberedProduct;
  /**
   * The wanted end state, not a toggle, so a list that already agrees with it can be recognised
   * and left alone.
   */
  isIn: boolean;
};

/** Only the server knows how a new one looks there, and which product moves up once one is gone. */
const ASKS_AGAIN = { hasCounts: true };

/**
 * Puts a product into a collection, or takes it out. It has to be a favourite by then, so the two are sent in order. Each
 * is sent, for it counts from what the one before has left.
 */
export const setInCollection = defineChange<SetInCollection>({
  name: 'favorites.setInCollection',
  // For '300100' in 'breakfast' this gives 'breakfast/300100', '300100' and 'breakfast'. The bare
  // product number is also what setFavorite touches, so it is the key the two changes have in
  // common.
  touches: ({ collectionId, product: { technicalArticleNumber } }) => [
    `${collectionId}/${technicalArticleNumber}`,
    technicalArticleNumber,
    collectionId,
  ],
  describe: ({ product }) => product.longName ?? '',
  explain: explainRefusal,
  send({ collectionId, product: { technicalArticleNumber }, isIn }, { request }) {
    const document = isIn
      ? addProductToFavoriteCollectionDocument
      : deleteProductFromFavoriteCollectionDocument;
    // Both documents take the same two variables, so one type covers whichever was picked; the
    // answer is left unknown.
    return request<unknown, { collectionId: string; technicalArticleNumber: string }>(document, {
      collectionId,
      technicalArticleNumber,
    });
  },
  // Another phone may have taken its heart away meanwhile.
  outdates: ({ isIn }) => (isIn ? [FAVORITES_KEYS.favoriteIds] : []),
  onAccepted: ({ collectionId, product, isIn }) =>
    Analytics.trackEvent({
      event_name: isIn ? 'list addition' : 'list removal',
      list_name: 'favorites collection',
      list_method: 'click: button',
      products: [mapProductToTrackedFavorite(product, isIn ? { collectionId } : {})],
    }),
})
  .showIn(
    FAVORITES_KEYS.favoriteCollectionsWithTechnicalArticleNumbers,
    (data, { collectionId, product: { technicalArticleNumber }, isIn }) =>
      editCollection(data, collectionId, (collection) => {
        const numbers = collection.technicalArticleNumbers ?? [];
        // Membership is already as wanted: with '300100' listed and isIn true, true === true gives
        // back the same object. editCollection then returns the same answer, and the count isn't
        // moved a second time.
        if (numbers.includes(technicalArticleNumber) === isIn) return collection;
        // The count and the numbers have to move together: two numbers and an itemCount of 2
        // become three and 3 on an addition.
        return {
          ...collection,
          itemCount: (collection.itemCount ?? 0) + (isIn ? 1 : -1),
          technicalArticleNumbers: isIn
            ? [...numbers, technicalArticleNumber]
            : numbers.filter((each) => each !== technicalArticleNumber),
        };
      }),
  )
  .showIn(
    FAVORITES_KEYS.favoriteCollectionsWithProducts(),
    (data, { collectionId, product: { technicalArticleNumber }, isIn }) =>
      editCollection(data, collectionId, (collection) => ({
        ...collection,
        itemCount: Math.max(0, (collection.itemCount ?? 0) + (isIn ? 1 : -1)),
        products: isIn
          ? collection.products
          : {
              ...collection.products,
              nodes: (collection.products?.nodes ?? []).filter(
                (each) => each?.technicalArticleNumber !== technicalArticleNumber,
              ),
            },
      })),
    ASKS_AGAIN,
  )
  .showIn(ofCollection(FAVORITES_KEYS.favorites), whenTakenOut(withoutProduct.all), ASKS_AGAIN)
  .showIn(
    ofCollection(FAVORITES_KEYS.dkmFavoriteProducts),
    whenTakenOut(withoutProduct.dkm),
    ASKS_AGAIN,
  )
  .showIn(
    ofCollection(FAVORITES_KEYS.riloFavoriteProducts),
    whenTakenOut(withoutProduct.rilo),
    ASKS_AGAIN,
  )
  .showIn(ofCollection(FAVORITES_KEYS.pektoFavoriteProducts), whenTakenOut(withoutProduct.pekto));

/**
 * A function declaration is hoisted, so the chain above can call this while the module is still
 * loading; a const arrow in this place would throw there.
 */
function whenTakenOut<Data>(leave: (data: Data, technicalArticleNumber: string) => Data) {
  return (data: Data, { product, isIn }: SetInCollection) =>
    isIn ? data : leave(data, product.technicalArticleNumber);
}
