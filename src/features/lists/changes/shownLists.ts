import { type InfiniteData, replaceEqualDeep } from '@tanstack/react-query';
import type {
  GetShoppingListQuery,
  GetShoppingListsQuery,
  TransversalListToDkmListQuery,
} from '@/api/schema';
import type { QueryKeyOf } from '@/app/cache/queryKeys';
import { DKM_KEYS } from '@/features/stores';
import type { ShoppingListItem, ShoppingListSummary } from '../domain/listTypes';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { summarize } from './summary';

type Items = readonly ShoppingListItem[];
export type Overview = InfiniteData<GetShoppingListsQuery>;

/** Stands for every copy of the list: a brand's comes with the prices of a store, and once more without. */
export const inList = ({ listId }: { listId: string }) =>
  SHOPPINGLISTS_KEYS.shoppinglist({ id: listId });

/** What the main brand's store has of the list, while the customer moves it there. */
export const inConversion = ({ listId }: { listId: string }) =>
  [
    ...DKM_KEYS.transversalListToDkmList,
    { listId },
  ] as unknown as QueryKeyOf<TransversalListToDkmListQuery>;

export const IN_OVERVIEW = SHOPPINGLISTS_KEYS.shoppinglists();

/** Other numbers than the overview's are never asked for, so they are counted here. */
export function editItems(
  answer: GetShoppingListQuery,
  updatedAt: string,
  edit: (items: Items) => Items,
): GetShoppingListQuery {
  const { list } = answer;
  if (!list) return answer;
  const before = list.items ?? [];
  const items = edit(before);
  if (items === before) return answer;
  return { ...answer, list: { ...list, ...summarize(items), items: [...items], updatedAt } };
}

export function editConversion(
  answer: TransversalListToDkmListQuery,
  edit: (items: Items) => Items,
): TransversalListToDkmListQuery {
  const before = answer.transversalListToDkmList;
  if (!before) return answer;
  // The less the store has of a product, the less the answer says about it.
  const change = <Item>(items: Item[] | null) =>
    edit((items ?? []) as ShoppingListItem[]) as Item[];
  return replaceEqualDeep(answer, {
    transversalListToDkmList: {
      availableItems: change(before.availableItems),
      unavailableItems: change(before.unavailableItems),
      textItems: change(before.textItems),
    },
  });
}

/** A list that has come, first of all, in place of others if need be. */
export function putOnTop(
  overview: Overview,
  list: ShoppingListSummary,
  isReplaced: (other: ShoppingListSummary) => boolean = () => false,
): Overview {
  const isListed = overview.pages.some(({ lists }) =>
    lists?.nodes.some(({ id }) => id === list.id),
  );
  if (isListed) return overview;
  const pages = overview.pages.map((page, index) => {
    if (!page.lists) return page;
    const others = page.lists.nodes.filter((other) => !isReplaced(other));
    return { ...page, lists: { ...page.lists, nodes: index === 0 ? [list, ...others] : others } };
  });
  return { ...overview, pages };
}

/** What was changed last stands first; it stays on its page, so that no list is on two of them. */
export function editSummary(
  overview: Overview,
  listId: string,
  edit: (list: ShoppingListSummary) => ShoppingListSummary | undefined,
): Overview {
  const isListed = overview.pages.some(({ lists }) => lists?.nodes.some(({ id }) => id === listId));
  if (!isListed) return overview;
  const pages = overview.pages.map((page) => {
    const list = page.lists?.nodes.find(({ id }) => id === listId);
    if (!page.lists || !list) return page;
    const others = page.lists.nodes.filter(({ id }) => id !== listId);
    const edited = edit(list);
    return { ...page, lists: { ...page.lists, nodes: edited ? [edited, ...others] : others } };
  });
  return { ...overview, pages };
}
