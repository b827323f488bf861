const handlers: (() => boolean)[] = [];

function askHandlers(event: KeyboardEvent) {
  // Another control, a list of suggestions for instance, may have used the key, or an input method composes with it.
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
  if (handlers.toReversed().some((handle) => handle())) event.preventDefault();
}

export function followBackButton(handle: () => boolean): () => void {
  if (handlers.length === 0) document.addEventListener('keydown', askHandlers);
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.indexOf(handle), 1);
    if (handlers.length === 0) document.removeEventListener('keydown', askHandlers);
  };
}
