/*
 * Hands each told key to the registered listeners, in the order they were added.
 */
import type { ValueChangedListener } from './keyValueStore';

/** Who wants to hear of changed keys. */
export function createChangeListeners() {
  // A function added twice is called once, and the first `remove` ends it for both.
  const listeners = new Set<ValueChangedListener>();
  return {
    add(listener: ValueChangedListener) {
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    },
    tell(key: string, isByAnotherTab = false) {
      listeners.forEach((listener) => listener(key, isByAnotherTab));
    },
  };
}
