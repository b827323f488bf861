import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** A mouse that lets go after dragging also clicks: that click isn't meant for the row. */
export function useNoPressAfterDrag(translationX: SharedValue<number>) {
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    const swallow = (event: MouseEvent) => {
      if (translationX.get() === 0) return;
      event.preventDefault();
      event.stopPropagation();
    };
    element?.addEventListener('click', swallow, true);
    return () => element?.removeEventListener('click', swallow, true);
  }, [translationX]);
  return view;
}
