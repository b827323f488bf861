import { useLayoutEffect, useRef } from 'react';
import { leadFocusTo } from '../accessibility/leadFocusTo';
import { whenKeysRest } from '../presses/blindKeys.web';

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
    /** Who presses Enter twice means the control, not what the keyboard was on before. */
    const giveBack = () => {
      if (document.activeElement !== element) return;
      element.blur();
      whenKeysRest(() => {
        if (document.activeElement !== document.body) return;
        if (before instanceof HTMLElement) before.focus({ preventScroll: true });
        leadFocusTo(before);
      });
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
      giveBack();
    };
  }, [task]);
  return control;
}
