import { areKeysResting } from '../presses/blindKeys.web';
import { findTitle } from './findTitle.web';

/** By then a screen has slid in, its code has come, and what it asked the server is drawn. */
const PATIENCE = 5_000;

/** One for all screens: a nested one and those around it appear together. */
let search: ReturnType<typeof setInterval> | undefined;
let goal: unknown = null;

function endSearch() {
  clearInterval(search);
  search = undefined;
  goal = null;
}

export const isFocusLed = () => search !== undefined;

/**
 * Where keyboard and screen reader go on once what had the focus is gone: at the given place or, if that has gone as
 * well, at the title of the screen. A dialog that goes together with its screen knows no place: then that of the screen
 * below counts.
 */
export function leadFocusTo(wanted: unknown): void {
  // A page that was only just loaded is read from its top.
  if (!navigator.userActivation?.hasBeenActive) return;
  const place = wanted ?? goal;
  endSearch();
  goal = place;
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

export const CONTROLS = 'button:enabled, a[href], [tabindex="0"]';

/** For whoever removes the row that they are on: the next one or, at the end, the one before. */
export function leadFocusToNextRow(row: unknown = document.activeElement): void {
  if (!(row instanceof Element)) return;
  let others: Element[] = [];
  for (let list = row.parentElement; list && others.length === 0; list = list.parentElement)
    others = [...list.querySelectorAll(CONTROLS)].filter((control) => !row.contains(control));
  const next = others.find(
    (control) => row.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  leadFocusTo(next ?? others.at(-1));
}

export const isFocusLost = () =>
  document.activeElement === null || document.activeElement === document.body;

const focus = (element: unknown) =>
  element instanceof HTMLElement && element.focus({ preventScroll: true });
