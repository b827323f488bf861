import { useEffect, useRef } from 'react';
import { whenKeysRest } from '../presses/blindKeys.web';

/** What fades in can't take the focus at once. */
const TRIES = 20;
const PAUSE = 50;

/**
 * For a block in which one control takes the turn of another, or has done its work: the keyboard goes on at the last
 * button there.
 */
export function useKeptFocus() {
  const block = useRef<HTMLElement>(null);
  useEffect(() => {
    const { current: element } = block;
    if (!element) return;
    let reached: HTMLElement | null = null;
    let nextTry: ReturnType<typeof setTimeout>;
    let giveUp = () => {};
    const remember = ({ target }: FocusEvent) => {
      reached = target as HTMLElement;
    };
    const goOn = (tries: number) => {
      if (tries === 0 || document.activeElement !== document.body) return;
      [...element.querySelectorAll<HTMLElement>('button:enabled')]
        .at(-1)
        ?.focus({ preventScroll: true });
      nextTry = setTimeout(goOn, PAUSE, tries - 1);
    };
    const changes = new MutationObserver(() => {
      if (!reached || (reached.isConnected && !reached.matches(':disabled'))) return;
      reached.blur();
      reached = null;
      giveUp();
      giveUp = whenKeysRest(() => goOn(TRIES));
    });
    element.addEventListener('focusin', remember);
    changes.observe(element, { childList: true, subtree: true, attributeFilter: ['disabled'] });
    return () => {
      element.removeEventListener('focusin', remember);
      changes.disconnect();
      giveUp();
      clearTimeout(nextTry);
    };
  }, []);
  return block;
}
