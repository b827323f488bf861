import { memo } from 'react';
import type { ShoppingListItem } from '../../domain/listTypes';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';
import { useRow } from '../row/useRow';
import { CompletedListItem } from './CompletedListItem';
import { OpenListItem } from './OpenListItem';
import type { OwnRowActions } from './useOwnRowActions';

export type OwnItemProps = { item: ShoppingListItem; actions: OwnRowActions };

/** One thing on a list of the customer's own. To the right it is ticked off, to the left it goes. */
export const TransversalShoppingListItem = memo(function TransversalShoppingListItem({
  item,
  actions,
}: OwnItemProps) {
  const { swipe, isTicked, tick } = useRow(item, actions);
  const Row = item.completedAt ? CompletedListItem : OpenListItem;
  return (
    <SwipeListItem {...swipe}>
      <Row item={item} actions={actions} isTicked={isTicked} onTick={tick} />
    </SwipeListItem>
  );
});
