import { type RefObject, useCallback, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { whenKeysRest } from '../presses/blindKeys.web';

/** A browser has one focus for keyboard and screen reader. What isn't a control needs a `tabIndex` to take it. */
export function useAccessibilityFocus(): [RefObject<ViewInstance | null>, () => void] {
  const view = useRef<ViewInstance>(null);
  const focus = useCallback(() => void whenKeysRest(() => view.current?.focus()), []);
  return [view, focus];
}
