import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { getCustomer } from '@/app/cache/changes/customer';
import { useCommand, useRequest } from '@/app/cache/useRequest';
import { createUUID } from '@/app/helpers/createUUID';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { usePutItems } from '../actions/usePutItems';
import { trackClearListItemsEvent } from '../analytics/trackListEvents';
import { findShownList } from '../data/findShownList';
import { useDkmListId } from '../data/shoppingLists';
import { useCreateOrUpdateListItems } from '../data/useCreateOrUpdateListItems';
import type { ShoppingListItem } from '../domain/listTypes';
import { getShoppingListItemsDocument, removeAllListItemsDocument } from '../operations';
import { bringToList } from './bringToList';
import { trackListAdditionEvent } from './conversionEvents';
import { getConvertedListItem } from './convertedItem';

type Items = readonly ShoppingListItem[];
type Conversion = { items: Items; hasRoom: boolean };

const FAILURE = 'Failed to convert tranversal list items to dkm lists';

/** Puts items of the customer's own list on the main brand's, and ticks off those that have arrived there. */
export function useConfirmConversion({ listId }: { listId: string }) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const [isConfirmLoading, setIsConfirmLoading] = useState(false);
  const steps = useSteps();
  const putItems = usePutItems();
  const readItems = useRequest(getShoppingListItemsDocument);

  /** Gives the items that have moved: none when it has failed, which the customer is told. */
  async function convert({ items, hasRoom }: Conversion): Promise<Items> {
    setIsConfirmLoading(true);
    const customer = getCustomer();
    const isSomebodyElse = () => getCustomer() !== customer;
    try {
      const moved = await bringToList(items, hasRoom, steps);
      // Somebody else may have changed an amount meanwhile, or taken something off.
      const answer = await readItems({ id: listId }).catch(() => undefined);
      if (isSomebodyElse()) return [];
      const present = answer?.listItems?.flatMap((now) =>
        moved
          .filter(({ id }) => id === now.id)
          .map((item) => (item.updatedAt === now.updatedAt ? item : now)),
      );
      const completedAt = new Date().toISOString();
      putItems({ listId, items: (present ?? moved).map((item) => ({ ...item, completedAt })) });
      trackListAdditionEvent(moved);
      return moved;
    } catch {
      if (isSomebodyElse()) return [];
      setUserError({
        error: new Error(FAILURE),
        message: t('errors:GlobalErrorToast.GenericError.ToastErrorMessage'),
        tracking: { topic: FAILURE },
      });
      return [];
    } finally {
      setIsConfirmLoading(false);
    }
  }
  return { convert, isConfirmLoading };
}

function useSteps() {
  const client = useQueryClient();
  const { data: dkmListId } = useDkmListId();
  const id = dkmListId ?? '';
  const readItems = useRequest(getShoppingListItemsDocument);
  const removeAll = useCommand(removeAllListItemsDocument);
  const putItems = usePutItems();
  const { handleCreateOrUpdateListItems } = useCreateOrUpdateListItems();
  /** By the id on the customer's own list. A second try has the same ones: what has arrived isn't added again. */
  const newIds = useRef<Record<string, string>>({});
  const getNewId = (itemId: string) => (newIds.current[itemId] ??= createUUID());

  return {
    read: async () => (await readItems({ id })).listItems ?? [],
    async empty() {
      const before = findShownList(client, id);
      await removeAll({ id, completedOnly: false });
      if (before) trackClearListItemsEvent({ ...before, completedOnly: false });
    },
    putBack: (
      items: Parameters<typeof putItems>[0]['items'],
      added: Items,
      hold?: Parameters<typeof putItems>[1],
    ) => putItems({ listId: id, items, replacedBy: added.map((item) => getNewId(item.id)) }, hold),
    async add(items: Items) {
      const at = new Date().toISOString();
      const result = await handleCreateOrUpdateListItems({
        listId: id,
        items: items.map((item) => getConvertedListItem({ item, id: getNewId(item.id), at })),
      });
      const taken = items.filter((item) =>
        result?.items?.some(
          ({ id: takenId, product }) =>
            takenId === getNewId(item.id) ||
            // It joined one that was there.
            (item.product?.technicalArticleNumber &&
              item.product.technicalArticleNumber === product?.technicalArticleNumber),
        ),
      );
      if (taken.length === 0) throw new Error('Nothing has arrived');
      return taken;
    },
  };
}
