import { useLayoutEffect, useRef } from 'react';

/**
 * For a control that is there for seconds only: the next Tab leads to it, from wherever the keyboard is, and the one
 * after it goes on from there. Each new `task` of the control leads there again; without one it is left alone.
 */
export function useNextTabStop(task: unknown) {
  const control = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const { current: element } = control;
    if (!task || !element) return;
    let before: Element | null = null;
    const goBack = () => {
      if (document.activeElement === element && before instanceof HTMLElement)
        before.focus({ preventScroll: true });
    };
    const lead = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      // The browser then goes on from there.
      if (before) return goBack();
      before = document.activeElement;
      element.focus({ preventScroll: true });
      // It can't take the focus while a dialog is open.
      if (document.activeElement === element) event.preventDefault();
    };
    document.addEventListener('keydown', lead);
    return () => {
      document.removeEventListener('keydown', lead);
      goBack();
    };
  }, [task]);
  return control;
}
