import { type RefObject, useLayoutEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = (event: LayoutChangeEvent) => void;

/**
 * How views in a browser learn their size; `metro.config.js` puts it in the place of the library's way. That one goes
 * from every view up to the top of the page, two milliseconds each: a few strips of tiles held up the page for a hundred.
 */
export default function useElementLayout(
  view: RefObject<HTMLElement | null>,
  onLayout?: OnLayout | null,
) {
  useLayoutEffect(() => {
    if (view.current && onLayout) listeners.set(view.current, onLayout);
  }, [view, onLayout]);

  const isListening = Boolean(onLayout);
  useLayoutEffect(() => {
    const element = view.current;
    if (!element || !isListening) return;
    unmeasured.add(element);
    observer.observe(element);
    return () => {
      unmeasured.delete(element);
      observer.unobserve(element);
    };
  }, [view, isListening]);
}

const listeners = new WeakMap<Element, OnLayout>();

const unmeasured = new Set<Element>();

const observer = new ResizeObserver((entries) => tell(entries.map(({ target }) => target)));

/**
 * For a screen that was covered until now. What was drawn on it meanwhile, such as all that lies below a form that was
 * loaded again, has no size yet, and browsers don't always tell it.
 */
export const measureUncovered = () =>
  requestAnimationFrame(() => setTimeout(() => tell([...unmeasured])));

function tell(views: readonly Element[]) {
  if (views.length === 0) return;
  for (const view of views) unmeasured.delete(view);
  // What the listeners change belongs to the next frame: the browser would measure again within this one.
  setTimeout(() => {
    const elements = (views as HTMLElement[]).filter(({ isConnected }) => isConnected);
    // All are read before the first one can change anything.
    const events = elements.map(describe);
    for (const [index, element] of elements.entries()) listeners.get(element)?.(events[index]!);
  });
}

function describe(element: HTMLElement) {
  const { offsetWidth: width, offsetHeight: height } = element;
  const nativeEvent = { layout: { ...getPlace(element), width, height }, target: element };
  return { nativeEvent, timeStamp: Date.now() } as unknown as LayoutChangeEvent;
}

/** Within its parent, wherever that is scrolled to. */
function getPlace({ parentElement: parent, offsetParent, offsetLeft, offsetTop }: HTMLElement) {
  if (!parent) return { x: 0, y: 0 };
  if (parent !== offsetParent)
    return { x: offsetLeft - parent.offsetLeft, y: offsetTop - parent.offsetTop };
  return {
    x: offsetLeft + parent.clientLeft - parent.scrollLeft,
    y: offsetTop + parent.clientTop - parent.scrollTop,
  };
}
