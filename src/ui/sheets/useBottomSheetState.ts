import { use } from 'react';
import { BottomSheetStateContext } from './bottomSheetContexts';

/** `isOpen` is true from the moment a sheet is asked for until it has closed. */
export function useBottomSheetState() {
  const state = use(BottomSheetStateContext);
  if (!state) throw new Error('useBottomSheetState must be used within BottomSheetStateContext');
  return state;
}
