import type { BackAnswer } from './backButton';

const handlers: (() => BackAnswer)[] = [];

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

function leaveTop(): BackAnswer {
  for (const handle of handlers.toReversed()) {
    const answer = handle();
    if (answer) return answer;
  }
  return false;
}

/** The browser's own button. True says that something lay above the screen, which had to go first. */
export function pressBackButton(): BackAnswer {
  const dialog = document.querySelector<HTMLDialogElement>('dialog[open]');
  if (!dialog) return leaveTop();
  dialog.close();
  return true;
}

let prepare = () => {};

/** For the browser's history: called before there is more that the way back can close. */
export function beforeFollowing(task: () => void): void {
  prepare = task;
}

export function followBackButton(handle: () => BackAnswer): () => void {
  if (handlers.length === 0) document.addEventListener('keydown', hearKey, true);
  prepare();
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.indexOf(handle), 1);
    if (handlers.length === 0) document.removeEventListener('keydown', hearKey, true);
  };
}
