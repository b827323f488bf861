import { useQueryClient } from '@tanstack/react-query';
import { noop } from '@/app/helpers/functions';
import { useTranslation } from '@/i18n/useTranslation';
import { putInto, putItems } from '../changes/itemChanges';
import { summarize } from '../changes/summary';
import { findShownList } from '../data/findShownList';
import { getListTitle } from '../domain/getListTitle';
import type { ShoppingListItem, ShoppingListItemProduct } from '../domain/listTypes';
import { afterwards } from './afterwards';

type GivenItem = Omit<ShoppingListItem, 'product'> & {
  /** Who it belongs to needn't know what it looks like. */
  product: (Omit<ShoppingListItemProduct, 'data'> & Partial<ShoppingListItemProduct>) | null;
};

type PutItems = Pick<Parameters<typeof putItems>[0], 'listId' | 'replacedBy'> & {
  items: readonly GivenItem[];
};

/**
 * Writes down what has become of many items. It shows at once, and waits for a connection. Gives the way to take it
 * back while it is held.
 */
export function usePutItems() {
  const client = useQueryClient();
  const { t } = useTranslation();
  return (
    { listId, items: given, replacedBy }: PutItems,
    hold?: Parameters<typeof putItems>[1],
  ): (() => unknown) => {
    if (given.length === 0) return noop;
    const items = given.map((item): ShoppingListItem => ({
      ...item,
      product: item.product && { data: null, ...item.product },
    }));
    const list = findShownList(client, listId);
    const { answer, undo } = putItems(
      {
        listId,
        name: list ? getListTitle(list, t) : '',
        items,
        at: new Date().toISOString(),
        summary: list && summarize(putInto(list.items ?? [], items)),
        replacedBy,
      },
      hold,
    );
    afterwards(answer, noop);
    return undo;
  };
}
