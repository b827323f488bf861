import { type RefObject, useCallback, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** A browser has one focus for keyboard and screen reader. What isn't a control needs a `tabIndex` to take it. */
export function useAccessibilityFocus(): [RefObject<ViewInstance | null>, () => void] {
  const view = useRef<ViewInstance>(null);
  const focus = useCallback(() => view.current?.focus(), []);
  return [view, focus];
}
