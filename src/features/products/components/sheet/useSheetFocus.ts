import { useEffect } from 'react';
import { useAccessibilityFocus } from '@/ui/accessibility/useAccessibilityFocus';

/** Brings a screen reader from the button that opened the sheet to what is in it. */
export function useSheetFocus() {
  const [sheet, focusSheet] = useAccessibilityFocus();
  useEffect(() => focusSheet(), [focusSheet]);
  return sheet;
}
