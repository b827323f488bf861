import { useId } from 'react';
import {
  useShoppingListsActiveItemActions,
  useShoppingListsIsActiveItemId,
} from '../state/activeItem';

/** One tile of the whole app has its quantity sheet open: activating this one closes the other. */
export function useTileActivation(technicalArticleNumber: string, scrollIndex?: number) {
  // A list uses its rows again for other products. The number keeps the sheet from moving on to them.
  const tileId = `${useId()}${technicalArticleNumber}`;
  const isActive = useShoppingListsIsActiveItemId(tileId);
  const slice = useShoppingListsActiveItemActions();
  return {
    isActive,
    activate() {
      slice.setActiveItemId(tileId);
      if (typeof scrollIndex === 'number') slice.setActiveItemScrollIndex(scrollIndex);
    },
    deactivate() {
      slice.resetActiveItemScrollIndex();
      slice.resetActiveItemId();
    },
  };
}
