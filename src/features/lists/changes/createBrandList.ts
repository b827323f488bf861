import type { ListSubTypeV2 } from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import type { ShoppingListSummary } from '../domain/listTypes';
import { createShoppingListDocument, getShoppingListsDocument } from '../operations';
import { IN_OVERVIEW, putOnTop } from './shownLists';

type BrandList = { id: string; name: string; subType: ListSubTypeV2; at: string };

/**
 * The list of a brand comes with the choice of a store, for which the customer is online: it either is there a moment
 * later, or wasn't made.
 */
export const createBrandList = defineSave<BrandList, ShoppingListSummary>({
  name: 'lists.createBrandList',
  async send({ id, name, subType, at }, { request }) {
    // An earlier try or another phone may have made it: the server refuses a second one.
    const { lists } = await request(getShoppingListsDocument, { subTypeV2: subType, limit: 1 });
    const known = lists?.nodes[0];
    if (known) return known;
    const { createList } = await request(createShoppingListDocument, {
      id,
      name,
      subTypeV2: subType,
      createdAt: at,
    });
    if (!createList) throw new Error('The server has made no list');
    return createList;
  },
  find: 'sendAgain',
  outdates: () => [IN_OVERVIEW],
}).showIn(IN_OVERVIEW, (overview, _wanted, list) => (list ? putOnTop(overview, list) : overview));
