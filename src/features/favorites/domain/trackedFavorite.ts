/*
 * Turns a product into the shape that tracking expects. A collectionId outranks a given list name,
 * and with neither the list is called 'favorites'.
 */
import type { FavoriteProduct } from './favoriteProduct';

type Origin = { list?: string; collectionId?: string };

/** How measurements name a favourite. */
export const mapProductToTrackedFavorite = (
  product: FavoriteProduct,
  { list, collectionId }: Origin = {},
) => ({
  name: product.longName,
  brand: product.brand,
  id: product.technicalArticleNumber,
  list: collectionId ? 'favorites collection' : (list ?? 'favorites'),
  owner: 'harvel',
  type: 'real',
  ecoscore_value: product.ecoScoreLabel,
  nutriscore_value: product.nutriScoreLabel,
});
