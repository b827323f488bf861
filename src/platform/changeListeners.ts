/** Who wants to hear of changed keys. */
export function createChangeListeners() {
  const listeners = new Set<(key: string) => void>();
  return {
    add(listener: (key: string) => void) {
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    },
    tell(key: string) {
      listeners.forEach((listener) => listener(key));
    },
  };
}
