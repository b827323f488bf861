const handlers: (() => boolean)[] = [];

/** Text fields keep their keys to themselves, so this hears of the key before they do and decides after them. */
function hearKey(event: KeyboardEvent) {
  // An input method uses Escape while it composes a word.
  if (event.key === 'Escape' && !event.isComposing) setTimeout(askHandlers, 0, event);
}

function askHandlers(event: KeyboardEvent) {
  // Another control, a list of suggestions for instance, may have used it.
  if (!event.defaultPrevented) handlers.toReversed().some((handle) => handle());
}

export function followBackButton(handle: () => boolean): () => void {
  if (handlers.length === 0) document.addEventListener('keydown', hearKey, true);
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.indexOf(handle), 1);
    if (handlers.length === 0) document.removeEventListener('keydown', hearKey, true);
  };
}
