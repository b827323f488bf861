/*
 * Lays out one list: header, conversion choices with the count of what is still to buy, the rows,
 * and the bar for adding products. One ref to the FlashList ties the parts together: ShoppingList
 * receives it, the row actions look up and scroll rows through it, and
 * ShoppingListScrollToActiveItemIndex gets it too. Pressing a row's edit button sets the active
 * item, which opens the amount sheet in that row.
 */
import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useMemo, useRef } from 'react';
import { SortOption } from '@/api/schema/enums';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { getUncheckedItems } from '../../domain/listItems';
import type { ShoppingList as List, ShoppingListItem } from '../../domain/listTypes';
import { ShoppingListHeader } from '../../header/ShoppingListHeader';
import { ShoppingListScrollToActiveItemIndex } from '../../state/ShoppingListScrollToActiveItemIndex';
import { ListBottomBar } from '../body/ListBottomBar';
import type { ListRow } from '../body/listRows';
import { ShoppingList } from '../body/ShoppingList';
import { ListCountHeader } from '../header/ListCountHeader';
import { TransversalShoppingListConversion } from './TransversalShoppingListConversion';
import { TransversalShoppingListItem } from './TransversalShoppingListItem';
import { useOwnRowActions } from './useOwnRowActions';

type ViewProps = { list: List; refetchList: () => unknown };

export function TransversalShoppingListItemsView({ list, refetchList }: ViewProps) {
  const { id: listId, items } = list;
  const navigation = useNavigation();
  // Null until the list is mounted, so the row actions read it when they are called and not while
  // drawing.
  const listRef = useRef<FlashListRef<ListRow>>(null);
  // Counts again only when the items change. At 0 the count header is left out altogether.
  const uncheckedCount = useMemo(() => getUncheckedItems(items).length, [items]);
  const actions = useOwnRowActions({ listId, listRef });
  // Depends on the actions alone. Together with the memo around the row, this means that ticking
  // one item needn't draw the rows whose item object stayed the same.
  const renderItem = useCallback(
    (item: ShoppingListItem) => <TransversalShoppingListItem item={item} actions={actions} />,
    [actions],
  );
  return (
    <>
      <ShoppingListHeader listId={listId} />
      <StickyHeader stickyHeaderIndex={1}>
        <TransversalShoppingListConversion list={list} />
        {uncheckedCount > 0 && <ListCountHeader count={uncheckedCount} />}
      </StickyHeader>
      <ShoppingList
        listId={listId}
        listRef={listRef}
        items={items ?? NONE}
        sortOption={SortOption.Relevance}
        onRefresh={refetchList}
        renderItem={renderItem}
      />
      <ListBottomBar
        onPressAddProduct={() =>
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_TRANSVERSAL_SEARCH_NAVIGATOR',
            params: {
              screen: 'TRANSVERSAL_PRODUCT_SEARCH_SCREEN',
              params: { transversalListId: listId },
            },
          })
        }
      />
      <ShoppingListScrollToActiveItemIndex listRef={listRef} />
    </>
  );
}

/**
 * One array for good: a literal in the JSX would be a new value for ShoppingList in each render of
 * a list without items.
 */
const NONE: ShoppingListItem[] = [];
