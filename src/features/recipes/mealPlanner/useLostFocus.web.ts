import { useEffect, useRef } from 'react';

/** Until a sheet has slid out, which gives the focus back to a control that may be gone. */
const PATIENCE = 1_500;

/**
 * What was pressed can go together with a meal, or with the invitation of a free day. The keyboard then goes on at the
 * chosen day, among the choices in the view that gets this ref.
 */
export function useLostFocus(shown: string) {
  const days = useRef<HTMLElement>(null);
  const shownBefore = useRef(shown);
  useEffect(() => {
    if (shownBefore.current === shown) return undefined;
    shownBefore.current = shown;
    const end = Date.now() + PATIENCE;
    const search = setInterval(() => {
      if (Date.now() > end) clearInterval(search);
      if (document.activeElement !== document.body) return;
      days.current?.querySelector<HTMLElement>('[aria-checked=true]')?.focus();
    }, 50);
    return () => clearInterval(search);
  }, [shown]);
  return days;
}
