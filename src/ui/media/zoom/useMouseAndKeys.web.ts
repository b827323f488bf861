import { useEffect, type KeyboardEvent, type RefObject } from 'react';
import type { ViewInstance, ViewProps } from 'react-native';
import type { ZoomControls } from './useZoom';

const STEP = 1.5;
const DISTANCE = 80;

const ARROWS: Record<string, { x: number; y: number }> = {
  ArrowLeft: { x: DISTANCE, y: 0 },
  ArrowRight: { x: -DISTANCE, y: 0 },
  ArrowUp: { x: 0, y: DISTANCE },
  ArrowDown: { x: 0, y: -DISTANCE },
};

/** The wheel zooms where the mouse is, as do two fingers on a trackpad; the keys +, −, 0 and the arrows do the same. */
export function useMouseAndKeys(
  frame: RefObject<ViewInstance | null>,
  { zoomBy, moveBy, showWhole }: ZoomControls,
): ViewProps {
  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const turn = (event: WheelEvent) => {
      // Or the browser would make the whole page larger. React's own listener may not say so.
      event.preventDefault();
      const { left, top } = element.getBoundingClientRect();
      const focus = { x: event.clientX - left, y: event.clientY - top };
      // A trackpad's pinch comes in small portions.
      zoomBy(Math.exp(-event.deltaY / (event.ctrlKey ? 100 : 400)), focus);
    };
    element.addEventListener('wheel', turn, { passive: false });
    return () => element.removeEventListener('wheel', turn);
  }, [frame, zoomBy]);

  const onKeyDown = (event: KeyboardEvent) => {
    const way = ARROWS[event.key];
    if (way) moveBy(way, true);
    else if (event.key === '+' || event.key === '=') zoomBy(STEP, undefined, true);
    else if (event.key === '-') zoomBy(1 / STEP, undefined, true);
    else if (event.key === '0') showWhole();
    else return;
    event.preventDefault();
  };
  return { tabIndex: 0, onKeyDown } as unknown as ViewProps;
}

export const hasTouchScreen = navigator.maxTouchPoints > 0;
