const handlers: (() => boolean)[] = [];

/** Text fields keep their keys to themselves, so this hears of the key before they do and decides after them. */
function hearKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.repeat) return;
  // An input method uses the key while it composes a word, and the browser's own dialogs close with it.
  if (event.isComposing || document.querySelector('dialog[open]')) return;
  setTimeout(askHandlers, 0, event);
}

function askHandlers(event: KeyboardEvent) {
  // Another control may have used it.
  if (!event.defaultPrevented) leaveTop();
}

const leaveTop = () => handlers.toReversed().some((handle) => handle());

/** The browser's own button. True says that something lay above the screen, which had to go first. */
export function pressBackButton(): boolean {
  const dialog = document.querySelector<HTMLDialogElement>('dialog[open]');
  if (!dialog) return leaveTop();
  dialog.close();
  return true;
}

export function followBackButton(handle: () => boolean): () => void {
  if (handlers.length === 0) document.addEventListener('keydown', hearKey, true);
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.indexOf(handle), 1);
    if (handlers.length === 0) document.removeEventListener('keydown', hearKey, true);
  };
}
