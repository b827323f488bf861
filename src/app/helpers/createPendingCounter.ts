import { useSyncExternalStore } from 'react';

/** Counts what is on its way, for any number of readers on any screen. */
export function createPendingCounter() {
  let count = 0;
  const listeners = new Set<() => void>();
  const add = (difference: number) => {
    count += difference;
    listeners.forEach((listener) => listener());
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const isPending = () => count > 0;
  return {
    /** Until this has ended, well or not. */
    countIn(pending: Promise<unknown>): void {
      add(1);
      const end = () => add(-1);
      pending.then(end, end);
    },
    useIsPending: () => useSyncExternalStore(subscribe, isPending, isPending),
  };
}
