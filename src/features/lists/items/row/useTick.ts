import { useRef, useState } from 'react';
import type { SwipeableHandle } from '@/ui/swipe/Swipeable';
import type { ShoppingListItem } from '../../domain/listTypes';
import type { RowActions } from './useRowActions';

/** The check box of a row: it is ticked in the next frame, while the row still slides away. */
export function useTick(item: ShoppingListItem, actions: RowActions) {
  const row = useRef<SwipeableHandle>(null);
  const [leaving, setLeaving] = useState<ShoppingListItem>();
  const isTicked = Boolean(item.completedAt) !== (leaving === item);

  const tick = () => {
    setLeaving(item);
    row.current?.leftAction(() => {
      setLeaving(undefined);
      actions.toggle(item, false);
    });
  };
  return { row, isTicked, tick };
}
