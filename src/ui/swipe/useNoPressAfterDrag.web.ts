import { type RefObject, useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';

/** In a browser, what lies under the finger doesn't know that it is being dragged. */
export function useNoPressAfterDrag(translation: SharedValue<number>) {
  const view = useRef<ViewInstance>(null);

  // Content that scrolls is no longer pressed, so this one says that it does.
  useAnimatedReaction(
    () => translation.get() !== 0,
    (isDragged) => {
      if (isDragged) getElement(view)?.dispatchEvent(new Event('scroll'));
    },
  );

  useEffect(() => {
    const element = getElement(view);
    // A mouse that lets go after dragging also clicks: that click isn't meant for the row.
    const swallow = (event: MouseEvent) => {
      if (translation.get() === 0) return;
      event.preventDefault();
      event.stopPropagation();
    };
    element?.addEventListener('click', swallow, true);
    return () => element?.removeEventListener('click', swallow, true);
  }, [translation]);
  return view;
}

const getElement = ({ current }: RefObject<ViewInstance | null>) =>
  current as unknown as HTMLElement | null;
