import { useRef, useState } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import type { SwipeableHandle } from '@/ui/swipe/Swipeable';
import type { ShoppingListItem } from '../../domain/listTypes';
import type { RowActions } from './useRowActions';

/** A row that goes to the right when it is ticked off and to the left when it is removed. */
export function useRow(item: ShoppingListItem, actions: RowActions) {
  const ref = useRef<SwipeableHandle>(null);
  const [leaving, setLeaving] = useState<ShoppingListItem>();
  const onSwipeLeft = useLatestCallback(() => actions.toggle(item, true));
  const onSwipeRight = useLatestCallback(() => actions.remove(item, true));

  return {
    swipe: { ref, item, onSwipeLeft, onSwipeRight },
    /** In the next frame, while the row still slides away. */
    isTicked: Boolean(item.completedAt) !== (leaving === item),
    tick() {
      setLeaving(item);
      ref.current?.leftAction(() => {
        setLeaving(undefined);
        actions.toggle(item, false);
      });
    },
  };
}
