import { type RefObject, useCallback, useRef } from 'react';
import { AccessibilityInfo, type ViewInstance } from 'react-native';

/** Attach the first to a view; the second moves the screen reader's attention to it. */
export function useAccessibilityFocus(): [RefObject<ViewInstance | null>, () => void] {
  const view = useRef<ViewInstance>(null);
  const focus = useCallback(() => {
    if (!view.current) return;
    // Android ignores the first request while a screen is still arriving.
    AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
    AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, []);
  return [view, focus];
}
