/*
 * Returns a function that reads the list from the query cache, sorts it into sections as the
 * screen does, makes a text of them and opens the share sheet. The hooks supply what the sorting
 * needs: sub type, categories and the name of the store. The list itself is read only when the
 * function is called, so the text has the latest ticks without the header following the items.
 */
import { useQueryClient } from '@tanstack/react-query';
import { ListSubTypeV2, SortOption } from '@/api/schema/enums';
import { openShareSheet } from '@/app/links/openShareSheet';
import { useSetUserError } from '@/app/store/useUserError';
import { ProductCategoryType, useProductCategories } from '@/features/search';
import { useDKMPreferredStore, useRiloPreferredStore } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { findShownList } from '../data/findShownList';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { useShoppingListSubType } from '../data/shoppingList';
import { getListTitle } from '../domain/getListTitle';
import { getQueryVariables } from '../domain/listQueryVariables';
import { sortShoppingListItems } from '../sorting/sortShoppingListItems';
import { getExportedText } from './exportedText';

type List = { listId: string; sortOption?: SortOption };

/** Hands what is still to buy to another app, as a text. */
export function useExportShoppingList({ listId, sortOption = SortOption.Relevance }: List) {
  const client = useQueryClient();
  const { t } = useTranslation();
  const { listSubType } = useShoppingListSubType({ listId });
  const isDkm = listSubType === ListSubTypeV2.Dkm;
  // Root categories matter only when sorting by category, so they aren't asked for otherwise.
  const { rootCategories } = useProductCategories({
    type: isDkm ? ProductCategoryType.Dkm : ProductCategoryType.Transversal,
    enabled: sortOption === SortOption.Category,
  });
  const dkmStore = useDKMPreferredStore();
  const riloStore = useRiloPreferredStore();
  const store = isDkm ? dkmStore : riloStore;
  const setUserError = useSetUserError();

  /** The copy that is on screen: its aisles are those of the customer's store. */
  function findList() {
    const placeId = store.preferredStorePlace?.placeId;
    // The place is part of the variables, so the key has to be built with the same store as the
    // query on screen, or the lookup finds nothing.
    const variables = getQueryVariables(listId, listSubType, placeId);
    const shown = client.getQueryData(SHOPPINGLISTS_KEYS.shoppinglist(variables));
    // When that exact copy isn't in the cache, findShownList looks for another by the list's id.
    return shown?.list ?? findShownList(client, listId);
  }

  return () => {
    const list = findList();
    // No cached list and an empty one end the same way: no share sheet and no tracking.
    if (!list?.items?.length) return;
    const title = getListTitle(list, t);
    const sections = sortShoppingListItems({
      items: list.items,
      sortOption,
      listSubType,
      rootCategories,
      preferredStoreName: store.preferredStoreName,
      t,
    });
    const message = getExportedText(title, sections, t);
    // Nothing waits for the share sheet. A failure ends up as the user error, and the export below
    // is tracked either way.
    void openShareSheet({ message, subject: title }).catch((error: unknown) =>
      setUserError({ error, tracking: { topic: 'something went wrong while exporting the list' } }),
    );
    handleExportListTracking();
  };
}

export const handleExportListTracking = () =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: shopping list export',
  });
