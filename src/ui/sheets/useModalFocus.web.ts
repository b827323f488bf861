import { useCallback, useEffect, useRef } from 'react';
import { leadFocusTo } from '../accessibility/leadFocusTo';

type ModalState = { isActive: boolean; isShown: boolean; isClosing?: boolean };

/**
 * Keeps keyboard and screen reader in a dialog while it is active, and gives the focus back once it has gone.
 * `layer` holds everything that stays usable, `dialog` what takes the focus.
 */
export function useModalFocus({ isActive, isShown, isClosing = false }: ModalState) {
  const layer = useRef<HTMLElement>(null);
  const dialog = useRef<HTMLElement>(null);
  const focusedBefore = useRef<Element>(null);

  /** Before the content is there, which may take the focus at once. */
  const rememberFocus = useCallback(() => {
    const { activeElement } = document;
    if (layer.current?.contains(activeElement)) return;
    focusedBefore.current = activeElement;
    // One over a map may be open already: from now on it shows another place.
    dialog.current?.focus({ preventScroll: true });
  }, []);

  useEffect(() => {
    if (isActive && layer.current) return makeOthersInert(layer.current);
  }, [isActive]);

  useEffect(() => {
    const { current: element } = dialog;
    if (!isShown || !element) return;
    const takeFocus = () => element.focus({ preventScroll: true });
    if (!element.contains(document.activeElement)) takeFocus();
    // The answer to a press may take the pressed button away.
    const changes = new MutationObserver(() => {
      // Its content may come later than the dialog.
      nameDialog(element, focusedBefore.current);
      if (document.activeElement === document.body) takeFocus();
    });
    changes.observe(element, { childList: true, subtree: true });
    return () => {
      changes.disconnect();
      const { activeElement } = document;
      const isFocusFree = activeElement === document.body || element.contains(activeElement);
      if (!isFocusFree) return;
      const { current: opener } = focusedBefore;
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
      // It may be gone, or go with the answer to what was chosen.
      leadFocusTo(opener);
    };
  }, [isShown]);

  // A second Enter would confirm once more what is on its way already.
  useEffect(() => {
    const { current: element } = dialog;
    if (!isClosing || !element) return;
    element.addEventListener('keydown', ignoreKey, true);
    return () => element.removeEventListener('keydown', ignoreKey, true);
  }, [isClosing]);

  // What the sheet shows can change while it is open.
  useEffect(() => {
    if (isActive && dialog.current) nameDialog(dialog.current, focusedBefore.current);
  });

  return { layer, dialog, rememberFocus };
}

function ignoreKey(event: KeyboardEvent) {
  event.preventDefault();
  event.stopPropagation();
}

/** Its first heading names a dialog; a menu without one has the name of the button that opened it. */
function nameDialog(dialog: HTMLElement, opener: Element | null) {
  if (dialog.ariaLabel && !dialog.dataset.named) return;
  const heading = dialog.querySelector('h1, h2, h3, [role=heading]');
  // While the answer is on its way there may be none: the dialog is still the same.
  if (!heading && dialog.ariaLabel) return;
  const source = heading ?? opener;
  dialog.ariaLabel = source?.ariaLabel || source?.textContent || null;
  dialog.dataset.named = 'true';
}

/**
 * Everything beside the element in the app. Returns how to undo it. Modals stand beside the app and lie above all of
 * it, also above a sheet that comes later: inert, they couldn't be answered any more.
 */
function makeOthersInert(element: HTMLElement) {
  const inertOnes: HTMLElement[] = [];
  for (let inner = element; inner.parentElement; inner = inner.parentElement) {
    if (inner.parentElement === document.body) break;
    for (const other of inner.parentElement.children) {
      if (other === inner || !(other instanceof HTMLElement) || other.inert || other.hidden)
        continue;
      other.inert = true;
      inertOnes.push(other);
    }
  }
  return () => inertOnes.forEach((other) => (other.inert = false));
}
