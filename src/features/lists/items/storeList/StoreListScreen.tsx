import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { SHOPPINGLISTS_KEYS } from '../../data/queryKeys';
import { useShoppingListItems } from '../../data/shoppingList';
import type { useDkmListId } from '../../data/shoppingLists';
import { useProductPricesValidity } from '@/features/products';
import { UPDATE_CUSTOMER_PREFERENCE_KEY } from '@/features/privacy';
import { StickyHeaderProvider } from '@/ui/headers/StickyHeaderProvider';
import { ListScreenStates } from '../../screenStates/ListScreenStates';
import { StoreList, type StoreListProps } from './StoreList';

type StoreListScreenProps = Omit<
  StoreListProps,
  'items' | 'listId' | 'refetchList' | 'showPrices'
> & {
  /** The id of the brand's list, on its way. */
  listIdQuery: ReturnType<typeof useDkmListId<string | undefined>>;
};

/** The customer's list for the store of one brand. */
export function StoreListScreen({ listIdQuery, ...props }: StoreListScreenProps) {
  const listId = listIdQuery.data;
  const itemsQuery = useShoppingListItems({ listId, listSubType: props.brand.subType });
  const { items } = itemsQuery;
  const client = useQueryClient();
  // The rows and the menu read two copies of the list, one with the store's prices and one without.
  const refresh = useLatestCallback(() =>
    Promise.all(
      [
        SHOPPINGLISTS_KEYS.shoppinglist({ id: listId }),
        SHOPPINGLISTS_KEYS.listPriceByProducts(),
      ].map((queryKey) => client.invalidateQueries({ queryKey })),
    ),
  );
  const { arePricesOutdated } = useProductPricesValidity(itemsQuery);
  // Another store is being chosen: its prices and aisles are about to come.
  const isStoreChanging = useIsMutating({ mutationKey: UPDATE_CUSTOMER_PREFERENCE_KEY }) > 0;
  return (
    <ListScreenStates
      listId={listId}
      query={listId ? itemsQuery : listIdQuery}
      isLoading={listIdQuery.isLoading || isStoreChanging}
    >
      {listId && items && (
        <StickyHeaderProvider>
          <StoreList
            {...props}
            listId={listId}
            items={items}
            refetchList={refresh}
            showPrices={!arePricesOutdated}
          />
        </StickyHeaderProvider>
      )}
    </ListScreenStates>
  );
}
