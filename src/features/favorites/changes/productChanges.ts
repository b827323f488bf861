/*
 * Defines the change that marks or unmarks a product, and how cached answers show it. The list of
 * favourite ids is edited in both directions by showInIds. The product lists of the shops are
 * edited on unmarking alone, through whenUnmarked and the matching function of withoutProduct.
 * Both helpers give back the very same data when there is nothing to change.
 */
import type { GetFavoriteIdsQuery } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import { Analytics } from '@/identity/analytics/analytics';
import { FAVORITES_KEYS } from '../data/queryKeys';
import type { NumberedProduct } from '../domain/favoriteProduct';
import { mapProductToTrackedFavorite } from '../domain/trackedFavorite';
import { markFavoriteProductDocument, unmarkFavoriteProductDocument } from '../operations';
import { explainRefusal } from './explainRefusal';
import { withoutProduct } from './withoutProduct';

type SetFavorite = {
  product: NumberedProduct;
  /**
   * The wanted end state, not a toggle: asking twice for the same one leaves the ids as they are.
   */
  isFavorite: boolean;
  /** Nothing was announced, so a refusal needn't be told either. */
  isQuiet?: boolean;
};

/** Only the server knows a new favourite's price, and which product moves up once one is gone. */
const ASKS_AGAIN = { hasCounts: true };

/** Marks a product as a favourite, or no longer. */
export const setFavorite = defineChange<SetFavorite>({
  name: 'favorites.setFavorite',
  lastWins: true,
  // The same product number is among the keys of setInCollection, which is how a change of a
  // collection and a change of the heart meet on one product.
  touches: ({ product }) => [product.technicalArticleNumber],
  describe: ({ product }) => product.longName ?? '',
  // A quiet change gives null in place of a message; the error itself isn't looked at in either
  // case.
  explain: (_error, { isQuiet }) => (isQuiet ? null : explainRefusal()),
  send: ({ product: { technicalArticleNumber }, isFavorite }, { request }) =>
    isFavorite
      ? request(markFavoriteProductDocument, { technicalArticleNumber })
      : request(unmarkFavoriteProductDocument, { technicalArticleNumber }),
  // Another phone may have put it into a collection meanwhile.
  outdates: ({ isFavorite }) =>
    isFavorite
      ? []
      : [
          FAVORITES_KEYS.favoriteCollectionsWithProducts(),
          FAVORITES_KEYS.favoriteCollectionsWithTechnicalArticleNumbers,
        ],
  // The click named here follows from the direction and not from where the press took place:
  // marking is tracked as a heart, unmarking as a button.
  onAccepted: ({ product, isFavorite }) =>
    Analytics.trackEvent({
      event_name: isFavorite ? 'list addition' : 'list removal',
      list_name: 'favorites',
      list_method: isFavorite ? 'click: heart' : 'click: button',
      products: [mapProductToTrackedFavorite(product)],
    }),
})
  .showIn(FAVORITES_KEYS.favoriteIds, (data, { product, isFavorite }) =>
    showInIds(data, product.technicalArticleNumber, isFavorite),
  )
  .showIn(FAVORITES_KEYS.favorites(), whenUnmarked(withoutProduct.all), ASKS_AGAIN)
  .showIn(FAVORITES_KEYS.dkmFavoriteProducts(), whenUnmarked(withoutProduct.dkm), ASKS_AGAIN)
  .showIn(FAVORITES_KEYS.riloFavoriteProducts(), whenUnmarked(withoutProduct.rilo), ASKS_AGAIN)
  .showIn(FAVORITES_KEYS.pektoFavoriteProducts(), whenUnmarked(withoutProduct.pekto), ASKS_AGAIN);

/**
 * Takes the product out first and puts it back in front when it is wanted, so a number can't end
 * up in the list twice.
 */
function showInIds(data: GetFavoriteIdsQuery, technicalArticleNumber: string, isFavorite: boolean) {
  const nodes = data.favoriteProductIds?.nodes ?? [];
  const others = nodes.filter((node) => node?.technicalArticleNumber !== technicalArticleNumber);
  // The < binds before the ===, so this asks whether being listed equals being wanted. Of three
  // nodes with the product among them two others remain: 2 < 3 is true, so marking returns the
  // same data and unmarking goes on. When it isn't listed, 3 < 3 is false, and it is the other way
  // round.
  if (others.length < nodes.length === isFavorite) return data;
  return {
    favoriteProductIds: {
      ...data.favoriteProductIds,
      nodes: isFavorite ? [{ technicalArticleNumber }, ...others] : others,
    },
  };
}

/**
 * Fits a function that removes a product to the arguments of showIn. It is hoisted, which the
 * chain above relies on, as it runs before this line is reached.
 */
function whenUnmarked<Data>(leave: (data: Data, technicalArticleNumber: string) => Data) {
  return (data: Data, { product, isFavorite }: SetFavorite) =>
    isFavorite ? data : leave(data, product.technicalArticleNumber);
}
