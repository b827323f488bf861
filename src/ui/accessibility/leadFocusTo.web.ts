import { areKeysResting } from '../presses/blindKeys.web';
import { findTitle } from './findTitle.web';

/** By then a screen has slid in, its code has come, and what it asked the server is drawn. */
const PATIENCE = 5_000;

/** One for all screens: a nested one and those around it appear together. */
let search: ReturnType<typeof setInterval> | undefined;
const endSearch = () => clearInterval(search);

/**
 * Where keyboard and screen reader go on once what had the focus is gone: at the given place or, if that has gone as
 * well, at the title of the screen.
 */
export function leadFocusTo(place: unknown): void {
  // A page that was only just loaded is read from its top.
  if (!navigator.userActivation?.hasBeenActive) return;
  endSearch();
  const end = Date.now() + PATIENCE;
  search = setInterval(() => {
    const isControl = place instanceof HTMLElement && place.isConnected;
    if (isControl && !areKeysResting()) return;
    if (isFocusLost()) focus(place);
    if (isFocusLost()) focus(findTitle());
    if (Date.now() > end) endSearch();
  }, 50);
  // From then on the customer leads.
  for (const act of ['keydown', 'pointerdown'])
    document.addEventListener(act, endSearch, { capture: true, once: true });
}

const isFocusLost = () =>
  document.activeElement === null || document.activeElement === document.body;

const focus = (element: unknown) =>
  element instanceof HTMLElement && element.focus({ preventScroll: true });
