import { useState, type FocusEvent } from 'react';

/**
 * A browser doesn't tell when a keyboard is open or a screen reader is on. But it draws the focus only where it is
 * needed: in a field, and for those who go from control to control.
 */
export function useIsSheetInUse() {
  const [isInUse, setIsInUse] = useState(false);
  const sheetProps = {
    onFocus: ({ target }: FocusEvent) => setIsInUse(target.matches(':focus-visible')),
    onBlur: () => setIsInUse(false),
  } as object;
  return { isInUse, sheetProps };
}
