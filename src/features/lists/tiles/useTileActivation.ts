import { useEffect, useId } from 'react';
import { useStore } from '@/app/store/useStore';
import {
  useShoppingListsActiveItemActions,
  useShoppingListsIsActiveItemId,
} from '../state/activeItem';

/** One tile of the whole app has its quantity sheet open: activating this one closes the other. */
export function useTileActivation(technicalArticleNumber: string, scrollIndex?: number) {
  // A list uses its rows again for other products. The number keeps the sheet from moving on to them.
  const tileId = `${useId()}${technicalArticleNumber}`;
  const isActive = useShoppingListsIsActiveItemId(tileId);
  const {
    resetActiveItemId,
    resetActiveItemScrollIndex,
    setActiveItemId,
    setActiveItemScrollIndex,
  } = useShoppingListsActiveItemActions();

  // Who scrolls on and comes back finds the sheet closed.
  useEffect(() => {
    if (!isActive) return;
    return () => {
      if (useStore.getState().activeItemId === tileId) resetActiveItemId();
    };
  }, [isActive, tileId, resetActiveItemId]);

  return {
    isActive,
    activate() {
      setActiveItemId(tileId);
      if (typeof scrollIndex === 'number') setActiveItemScrollIndex(scrollIndex);
    },
    deactivate() {
      resetActiveItemScrollIndex();
      resetActiveItemId();
    },
  };
}
