/*
 * Keeps a customer's favourite products and the named collections they can be sorted into. Two
 * stores share the work, both looked up by the customer's sub: a list of product ids and a list of
 * collections, each with ids of its own. Adding to a collection also makes a product a favourite,
 * and removing a favourite takes it out of the collections. New ids go to the front, and the
 * sorting by age relies on that order. Products are looked up from the ids only when an answer is
 * built.
 */
import { randomUUID } from 'node:crypto';
import { sells, type Ensign } from '../world/brands.ts';
import { collections, favoriteIds, MOST_FAVORITES, type Collection } from '../world/favorites.ts';
import { sortProducts, type Sorting } from '../world/productSearch.ts';
import { findProduct, findProducts, type Product } from '../world/products.ts';
import { webProducts } from '../world/webShop.ts';
import { signedIn, type Context } from './context.ts';
import { paged } from './paging.ts';
import { answerPektoProduct } from './pektoProductAnswer.ts';
import { answerProduct } from './productAnswer.ts';
import { notFound, unprocessable } from './refusal.ts';

/**
 * Checked before a collection is added: the tenth fits, the eleventh is refused.
 */
const MOST_COLLECTIONS = 10;

type Listing = Sorting & {
  limit?: number;
  page?: number;
  collectionId?: string;
  placeId?: string;
  ensignCountryCode?: Ensign;
};

export const favoriteResolvers = {
  favoriteProductIds: (_: object, context: Context) => ({
    nodes: favoriteIds.get(signedIn(context).sub).map(asReference),
  }),
  pagedFavoriteProducts: answerFavorites,
  dkmPaginatedFavoriteProducts: answerFavorites,
  riloPaginatedFavoriteProducts: answerFavorites,
  pektoFavoriteProducts: (
    {
      dkmCatalogId,
      terraviCatalogId,
      collectionId,
      limit,
    }: { dkmCatalogId?: string; terraviCatalogId?: string; collectionId?: string; limit?: number },
    context: Context,
  ) => {
    // The order counts: a product found in both catalogues is answered once, with the first id.
    const catalogs = [dkmCatalogId, terraviCatalogId].filter((id) => typeof id === 'string');
    // Leaves out favourites that neither catalogue has. The search with includes compares objects,
    // so webProducts and favoritesOf have to hand out the same product objects.
    const found = favoritesOf(context, collectionId).flatMap((product) => {
      const catalogId = catalogs.find((id) => webProducts(id).includes(product));
      return catalogId ? [{ product, catalogId }] : [];
    });
    return paged(
      found,
      { limit },
      ({ product, catalogId }) => answerPektoProduct(product, context, catalogId),
      MOST_FAVORITES,
    );
  },
  /** All of them, since nothing pages: the app's limit is meant for the products shown of each. */
  favoriteCollections: ({ placeId }: { placeId?: string }, context: Context) => ({
    nodes: collections
      .get(signedIn(context).sub)
      .map((collection) => answerCollection(collection, context, placeId)),
  }),

  markProductAsFavorite: (
    { technicalArticleNumber: id }: { technicalArticleNumber: string },
    context: Context,
  ) => {
    if (!findProduct(id)) notFound('product');
    favoriteIds.change(signedIn(context).sub, (ids) => {
      // Comes before the check of the limit, so liking a known product again does nothing, even
      // when the list is full.
      if (ids.includes(id)) return;
      if (ids.length >= MOST_FAVORITES) refuseFull('favorites');
      ids.unshift(id);
    });
    return asReference(id);
  },
  unmarkProductAsFavorite: (
    { technicalArticleNumber: id }: { technicalArticleNumber: string },
    context: Context,
  ) => {
    const { sub } = signedIn(context);
    // A product in a collection should also be a favourite, so it leaves all collections along
    // with the main list. An id that is in neither is no error.
    collections.change(sub, (all) => all.forEach((collection) => takeOut(collection, id)));
    favoriteIds.replace(sub, (all) => all.filter((known) => known !== id));
    return asReference(id);
  },
  createFavoriteCollection: ({ name }: { name: string }, context: Context) =>
    collections.change(signedIn(context).sub, (all) => {
      if (all.length >= MOST_COLLECTIONS) refuseFull('collections');
      const collection = { id: randomUUID(), name, products: [] };
      all.unshift(collection);
      // Answered inside the change, where the new collection is at hand.
      return answerCollection(collection, context);
    }),
  renameFavoriteCollection: (
    { collectionId, newName }: { collectionId: string; newName: string },
    context: Context,
  ) => {
    changeCollection(collectionId, context, (collection) => (collection.name = newName));
    return { newName };
  },
  addProductToFavoriteCollection: (
    { collectionId, technicalArticleNumber: id }: InCollection,
    context: Context,
  ) => {
    if (!findProduct(id)) notFound('product');
    changeCollection(collectionId, context, (collection) => {
      // Taking the id out first avoids a duplicate and moves a known product to the front: adding
      // c to a, b, c gives c, a, b.
      takeOut(collection, id);
      collection.products.unshift(id);
    });
    // Keeps collections a part of the favourites. A product that was liked before stays at its
    // place in the main list.
    favoriteIds.change(signedIn(context).sub, (ids) => {
      if (!ids.includes(id)) ids.unshift(id);
    });
    return asReference(id);
  },
  deleteProductFromFavoriteCollection: (
    { collectionId, technicalArticleNumber: id }: InCollection,
    context: Context,
  ) => {
    // The product remains a favourite; only this collection loses it.
    changeCollection(collectionId, context, (collection) => takeOut(collection, id));
    return asReference(id);
  },
  deleteFavoriteCollection: ({ collectionId }: { collectionId: string }, context: Context) => {
    const { sub } = signedIn(context);
    // An unknown id changes nothing and is still confirmed. The products stay among the
    // favourites.
    collections.replace(sub, (all) => all.filter(({ id }) => id !== collectionId));
    return { collectionId };
  },
  clearFavoriteCollection: ({ collectionId }: { collectionId: string }, context: Context) =>
    changeCollection(collectionId, context, (collection) => {
      collection.products = [];
      return answerCollection(collection, context);
    }),
};

type InCollection = { collectionId: string; technicalArticleNumber: string };

const asReference = (technicalArticleNumber: string) => ({ technicalArticleNumber });

const refuseFull = (what: string): never => unprocessable(`${what}-limit`, 'No more can be added.');

/**
 * Sets a new array instead of changing the old one, so a list of ids handed out earlier stays as
 * it was.
 */
function takeOut(collection: Collection, id: string) {
  collection.products = collection.products.filter((known) => known !== id);
}

/**
 * Runs an edit on one of the customer's own collections and passes its result on. An unknown id,
 * or that of another customer's collection, is refused before the edit runs.
 */
const changeCollection = <Result>(
  id: string,
  context: Context,
  edit: (collection: Collection) => Result,
) =>
  collections.change(signedIn(context).sub, (all) =>
    edit(all.find((collection) => collection.id === id) ?? notFound('collection')),
  );

function answerCollection({ id, name, products }: Collection, context: Context, placeId?: string) {
  return {
    collectionId: id,
    name,
    itemCount: products.length,
    technicalArticleNumbers: products,
    // A function, so products are looked up and answered only when the query asks for them, with a
    // limit of its own. itemCount above covers the whole collection regardless of that limit.
    products: ({ limit }: { limit?: number }) =>
      paged(findProducts(products), { limit }, (product) =>
        answerProduct(product, context, placeId),
      ),
  };
}

function favoritesOf(context: Context, collectionId?: string): Product[] {
  const { sub } = signedIn(context);
  // Without a collection, all favourites are meant. Below, only a missing collection is refused;
  // an empty one gives an empty list.
  if (!collectionId) return findProducts(favoriteIds.get(sub));
  return findProducts(
    collections.get(sub).find(({ id }) => id === collectionId)?.products ?? notFound('collection'),
  );
}

function answerFavorites(listing: Listing, context: Context) {
  const { collectionId, placeId, ensignCountryCode, sortOption, sortOrder } = listing;
  const found = favoritesOf(context, collectionId).filter(
    (product) => !ensignCountryCode || sells(ensignCountryCode, product),
  );
  // The list is kept newest first, which both orders of age start from.
  const isOldestFirst = (sortOption === 'FirstAdded') !== (sortOrder === 'DESC');
  // Without a sort option the list is sorted by age too. FirstAdded gives the oldest first unless
  // the order is DESC, which turns it round; LastAdded gives the newest first, and DESC turns that
  // round as well. toReversed makes a copy, so found is left as it is.
  const isByAge = !sortOption || sortOption === 'LastAdded' || sortOption === 'FirstAdded';
  const sorted = isByAge
    ? isOldestFirst
      ? found.toReversed()
      : found
    : sortProducts(found, { sortOption, sortOrder, placeId });
  return paged(sorted, listing, (product) => answerProduct(product, context, placeId));
}
