import { useQueryClient } from '@tanstack/react-query';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { createUUID } from '@/app/helpers/createUUID';
import { noop } from '@/app/helpers/functions';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import {
  trackClearListItemsEvent,
  trackCreateListEvent,
  trackDeleteListEvent,
  trackResetListEvent,
  trackUpdateListEvent,
} from '../analytics/trackListEvents';
import { createBrandList } from '../changes/createBrandList';
import { clearList, createList, deleteList, renameList, resetList } from '../changes/listChanges';
import { findShownList } from '../data/findShownList';
import type { ShoppingList, ShoppingListSummary } from '../domain/listTypes';
import { getListTitle } from '../domain/getListTitle';
import { afterwards } from './afterwards';

type Which = { completedOnly: boolean };

const now = () => new Date().toISOString();

const findIds = (list: ShoppingList | undefined, { completedOnly }: Which) =>
  list?.items?.filter((item) => !completedOnly || item.completedAt).map(({ id }) => id);

/**
 * What can be done to a whole list. Except for the making of a brand's list it shows at once and works without a
 * network, so callers go on without waiting. Without an id there is no list yet.
 */
export function useShoppingListActions({ listId }: { listId?: string | null } = {}) {
  const client = useQueryClient();
  const { t } = useTranslation();
  const setUserError = useSetUserError();

  /** The list as it is before the change: what is measured is what went away. */
  const describe = (id: string) => {
    const before = findShownList(client, id);
    return {
      before,
      input: { listId: id, name: before ? getListTitle(before, t) : '', at: now() },
    };
  };

  return {
    /** Gives the id of a list of the customer's own, which can be opened at once. */
    handleCreateOrUpdateList(
      name: string,
      subType: ListSubTypeV2,
      onSuccess: (list: ShoppingListSummary) => void = noop,
      onFailure: () => void = noop,
    ): string | undefined {
      if (listId) {
        afterwards(renameList({ listId, name, at: now() }).answer, (reply) => {
          if (reply?.updateList) trackUpdateListEvent(reply.updateList);
        });
        return listId;
      }
      if (subType === ListSubTypeV2.Dkm || subType === ListSubTypeV2.Rilo) {
        createBrandList({ id: createUUID(), name, subType, at: now() }).then(
          (list) => {
            trackCreateListEvent(list);
            onSuccess(list);
          },
          (error) => {
            setUserError({ error });
            onFailure();
          },
        );
        return undefined;
      }
      const id = createUUID();
      // Reports know two of these events: one when the list shows, one when the server has it.
      trackCreateListEvent({ id, subType });
      createList({ listId: id, name, at: now() }).answer.then((reply) => {
        if (!reply?.createList) return;
        trackCreateListEvent(reply.createList);
        onSuccess(reply.createList);
      }, onFailure);
      return id;
    },

    handleDeleteList() {
      if (!listId) return;
      const { before, input } = describe(listId);
      afterwards(deleteList(input).answer, () => {
        if (before) trackDeleteListEvent(before);
      });
    },

    /** Takes all ticks away, whatever `completedOnly` says: that is for the event. */
    handleResetList({ completedOnly }: Which) {
      if (!listId) return;
      const { before, input } = describe(listId);
      const itemIds = findIds(before, { completedOnly: true });
      const ticks = (before?.items ?? []).map(({ completedAt }) => Date.parse(completedAt ?? ''));
      const lastTick = Math.max(0, ...ticks.filter(Boolean));
      afterwards(resetList({ ...input, itemIds, lastTick }).answer, () => {
        if (before) trackResetListEvent({ ...before, completedOnly });
      });
    },

    handleClearList({ completedOnly }: Which) {
      if (!listId) return;
      const { before, input } = describe(listId);
      const itemIds = findIds(before, { completedOnly });
      afterwards(clearList({ ...input, itemIds, completedOnly }).answer, () => {
        if (before) trackClearListItemsEvent({ ...before, completedOnly });
      });
    },
  };
}
