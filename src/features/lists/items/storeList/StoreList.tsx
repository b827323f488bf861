/*
 * Puts the loaded list together: a header, a sticky header, the scrolling rows, a footer with the
 * total and a helper that scrolls to the active item. The chosen sort order goes to both headers
 * and to the rows. One ref to the scrolling list is shared by the rows' actions and the scroll
 * helper, so both work on the same list. The items are loaded by the parent, which also says
 * whether prices may be shown.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { type ReactNode, useCallback, useMemo, useRef } from 'react';
import type { Answer } from '@/app/cache/answer';
import { useUsabillaCampaignEvent } from '@/identity/feedback/useUsabilla';
import { getUncheckedItems } from '../../domain/listItems';
import type { ShoppingListItem } from '../../domain/listTypes';
import { ShoppingListHeader } from '../../header/ShoppingListHeader';
import { ShoppingListScrollToActiveItemIndex } from '../../state/ShoppingListScrollToActiveItemIndex';
import type { ListRow } from '../body/listRows';
import { ShoppingList } from '../body/ShoppingList';
import { ShoppingListRecycleBagBanner } from '../header/ShoppingListRecycleBagBanner';
import { ShoppingListStickyHeader } from '../header/ShoppingListStickyHeader';
import { ShoppingListFooter } from '../price/ShoppingListFooter';
import type { ListBrand } from './listBrands';
import { StoreListItem } from './StoreListItem';
import { useListSortOrder } from './useListSortOrder';
import { useStoreRowActions } from './useStoreRowActions';

export type StoreListProps = {
  listId: string;
  items: readonly ShoppingListItem[];
  /**
   * Called when the customer refreshes the list. The type leaves the result open, so it may be a
   * promise.
   */
  refetchList: () => unknown;
  showPrices: boolean;
  brand: ListBrand;
  preferredStoreID: Answer<string>;
  preferredStoreName?: string;
  isInMaintenanceMode: boolean;
  onPressChangeStore: () => void;
  onPressAddProduct: () => void;
  onPressTotalPrice: () => void;
  conversionBottomSheet?: ReactNode;
  /** What a link points at. */
  highlightedFeature?: 'sortOptions' | 'totalPrice';
};

/** The list itself, between whose store it is for and what it comes to. */
export function StoreList({
  listId,
  items,
  refetchList,
  showPrices,
  brand,
  preferredStoreID,
  preferredStoreName,
  isInMaintenanceMode,
  onPressChangeStore,
  onPressAddProduct,
  onPressTotalPrice,
  conversionBottomSheet,
  highlightedFeature,
}: StoreListProps) {
  useUsabillaCampaignEvent(brand.openedEvent);
  const listRef = useRef<FlashListRef<ListRow>>(null);
  // The two highlights part here: 'sortOptions' goes to this hook and 'totalPrice' to the footer.
  // Without a highlight both flags are false.
  const { selectedSort, handleSortingOptionPressed } = useListSortOrder({
    listId,
    brand,
    isHighlighted: highlightedFeature === 'sortOptions',
  });
  const { sortOption } = selectedSort;
  // One filtered array gives the sticky header its count and the footer its items. With five items
  // of which two are ticked off, the header gets 3, while the list itself still gets all five.
  const uncheckedItems = useMemo(() => getUncheckedItems(items), [items]);
  const actions = useStoreRowActions({ listId, listRef, brand });
  // Keeps its identity until the actions, the brand or the price switch change. The rows are
  // memoised and get the same three values, so a render for another reason, such as a new store
  // name, needn't draw them again. An unstable value among them would undo that.
  const renderItem = useCallback(
    (item: ShoppingListItem) => (
      <StoreListItem item={item} brand={brand} actions={actions} showPrice={showPrices} />
    ),
    [actions, brand, showPrices],
  );
  return (
    <>
      <ShoppingListHeader listId={listId} sortOption={sortOption} />
      <ShoppingListStickyHeader
        brand={brand}
        preferredStoreName={preferredStoreName}
        uncheckedCount={uncheckedItems.length}
        selectedSort={selectedSort}
        onPressSortingOption={handleSortingOptionPressed}
        onPressChangeStore={onPressChangeStore}
        conversionBottomSheet={conversionBottomSheet}
      />
      <ShoppingList
        listId={listId}
        listSubType={brand.subType}
        listRef={listRef}
        items={items}
        sortOption={sortOption}
        onRefresh={refetchList}
        renderItem={renderItem}
        ListHeaderComponent={<ShoppingListRecycleBagBanner items={items} />}
      />
      <ShoppingListFooter
        items={uncheckedItems}
        brand={brand}
        preferredStoreID={preferredStoreID}
        preferredStoreName={preferredStoreName}
        isInMaintenanceMode={isInMaintenanceMode}
        onPressAddProduct={onPressAddProduct}
        onPressTotalPrice={onPressTotalPrice}
        shouldOpenTotalPrice={highlightedFeature === 'totalPrice'}
      />
      <ShoppingListScrollToActiveItemIndex listRef={listRef} />
    </>
  );
}
