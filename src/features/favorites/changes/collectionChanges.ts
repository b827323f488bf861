import type {
  CreateFavoriteCollectionMutation,
  GetFavoriteCollectionsWithTechnicalArticleNumbersQuery,
  RenameFavoriteCollectionMutation,
} from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { Server } from '@/app/cache/changes/definition';
import { isNotNullish } from '@/app/helpers/values';
import type { QueryClient } from '@tanstack/react-query';
import { Analytics } from '@/identity/analytics/analytics';
import { FAVORITES_KEYS } from '../data/queryKeys';
import {
  clearFavoritesCollectionDocument,
  createFavoriteCollectionDocument,
  deleteFavoritesCollectionDocument,
  getFavoriteCollectionsWithTechnicalArticleNumbersDocument,
  renameFavoriteCollectionDocument,
} from '../operations';
import { explainRefusal } from './explainRefusal';
import { editCollection, ofCollection } from './shownCollections';
import { withoutProducts } from './withoutProduct';

type OfCollection = { collectionId: string };

const touches = ({ collectionId }: OfCollection) => [collectionId];

const LISTS = [
  FAVORITES_KEYS.favorites,
  FAVORITES_KEYS.dkmFavoriteProducts,
  FAVORITES_KEYS.riloFavoriteProducts,
  FAVORITES_KEYS.pektoFavoriteProducts,
];
const {
  favoriteCollectionsWithProducts: WITH_PRODUCTS,
  favoriteCollectionsWithTechnicalArticleNumbers: WITH_NUMBERS,
} = FAVORITES_KEYS;

/** What the server has now, for who doesn't know whether it has heard a change. */
const readCollections = async ({ request }: Server) =>
  nodesOf(await request(getFavoriteCollectionsWithTechnicalArticleNumbersDocument, {}));

const findCollection = async ({ collectionId }: OfCollection, server: Server) =>
  (await readCollections(server)).find((each) => each.collectionId === collectionId);

/** The server gives the id, so the collection shows once it has answered. Who asks for it tells of a refusal. */
export const createCollection = defineChange<{ name: string }, CreateFavoriteCollectionMutation>({
  name: 'favorites.createCollection',
  needsConnection: true,
  touches: ({ name }) => [`new/${name}`],
  explain: () => null,
  send: ({ name }, { request }) => request(createFavoriteCollectionDocument, { name }),
  // No two have the same name.
  async find({ name }, server) {
    const created = (await readCollections(server)).find((each) => each.name === name);
    return created && { createFavoriteCollection: created };
  },
  onAccepted: (_input, reply) =>
    Analytics.trackEvent({
      event_name: 'list creation',
      list_name: 'favorites collection',
      list_id: reply?.createFavoriteCollection?.collectionId,
    }),
})
  .showIn(WITH_PRODUCTS(), (data, _input, { reply }) =>
    addCollection(data, reply, { products: null }),
  )
  .showIn(WITH_NUMBERS, (data, _input, { reply }) =>
    addCollection(data, reply, { technicalArticleNumbers: [] }),
  );

type Answer = {
  favoriteCollections?: {
    nodes?: readonly ({ collectionId?: string | null } | null)[] | null;
  } | null;
};

const nodesOf = (answer?: GetFavoriteCollectionsWithTechnicalArticleNumbersQuery) =>
  (answer?.favoriteCollections?.nodes ?? []).filter(isNotNullish);

function addCollection<Data extends Answer>(
  data: Data,
  reply: CreateFavoriteCollectionMutation | undefined,
  content: object,
): Data {
  const created = reply?.createFavoriteCollection;
  const nodes = data.favoriteCollections?.nodes ?? [];
  if (!created || nodes.some((node) => node?.collectionId === created.collectionId)) return data;
  return {
    ...data,
    favoriteCollections: {
      ...data.favoriteCollections,
      nodes: [{ ...created, itemCount: 0, ...content }, ...nodes],
    },
  };
}

export const renameCollection = defineChange<
  OfCollection & { newName: string },
  RenameFavoriteCollectionMutation
>({
  name: 'favorites.renameCollection',
  needsConnection: true,
  touches,
  explain: () => null,
  send: (input, { request }) => request(renameFavoriteCollectionDocument, input),
  async find(input, server) {
    const isRenamed = (await findCollection(input, server))?.name === input.newName;
    return isRenamed ? { renameFavoriteCollection: { newName: input.newName } } : undefined;
  },
})
  .showIn(WITH_PRODUCTS(), (data, { collectionId, newName: name }) =>
    editCollection(data, collectionId, (collection) =>
      collection.name === name ? collection : { ...collection, name },
    ),
  )
  .showIn(WITH_NUMBERS, (data, { collectionId, newName: name }) =>
    editCollection(data, collectionId, (collection) =>
      collection.name === name ? collection : { ...collection, name },
    ),
  );

/** Takes all products out of a collection. They stay favourites. */
export const clearCollection = defineChange<OfCollection>({
  name: 'favorites.clearCollection',
  needsConnection: true,
  touches,
  explain: explainRefusal,
  send: ({ collectionId }, { request }) =>
    request(clearFavoritesCollectionDocument, { collectionId }),
  async find(input, server) {
    const collection = await findCollection(input, server);
    return collection?.itemCount ? undefined : {};
  },
  outdates: ({ collectionId }) => LISTS.map((createKey) => createKey({ collectionId })),
})
  .showIn(ofCollection(FAVORITES_KEYS.favorites), withoutProducts.all)
  .showIn(ofCollection(FAVORITES_KEYS.dkmFavoriteProducts), withoutProducts.dkm)
  .showIn(ofCollection(FAVORITES_KEYS.riloFavoriteProducts), withoutProducts.rilo)
  .showIn(ofCollection(FAVORITES_KEYS.pektoFavoriteProducts), withoutProducts.pekto)
  .showIn(WITH_PRODUCTS(), (data, { collectionId }) =>
    editCollection(data, collectionId, (collection) =>
      collection.itemCount ? { ...collection, itemCount: 0, products: null } : collection,
    ),
  )
  .showIn(WITH_NUMBERS, (data, { collectionId }) =>
    editCollection(data, collectionId, (collection) =>
      collection.itemCount
        ? { ...collection, itemCount: 0, technicalArticleNumbers: [] }
        : collection,
    ),
  );

export const deleteCollection = defineChange<OfCollection>({
  name: 'favorites.deleteCollection',
  needsConnection: true,
  isRemoval: true,
  touches,
  explain: explainRefusal,
  send: ({ collectionId }, { request }) =>
    request(deleteFavoritesCollectionDocument, { collectionId }),
  find: async (input, server) => ((await findCollection(input, server)) ? undefined : {}),
  onAccepted({ collectionId }, _reply, client: QueryClient) {
    for (const createKey of LISTS) client.removeQueries({ queryKey: createKey({ collectionId }) });
    Analytics.trackEvent({
      event_name: 'list deletion',
      list_name: 'favorites collection',
      list_id: collectionId,
    });
  },
})
  .showIn(WITH_PRODUCTS(), (data, { collectionId }) =>
    editCollection(data, collectionId, () => undefined),
  )
  .showIn(WITH_NUMBERS, (data, { collectionId }) =>
    editCollection(data, collectionId, () => undefined),
  );
