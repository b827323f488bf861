import { useSyncExternalStore } from 'react';

let count = 0;
const listeners = new Set<() => void>();

const add = (difference: number) => {
  count += difference;
  listeners.forEach((listener) => listener());
};

/** Until this is answered, asking for the basket or its context would give what was. */
export function countAsMutating(answer: Promise<unknown>): void {
  add(1);
  const end = () => add(-1);
  answer.then(end, end);
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const isMutating = () => count > 0;

/** A new line or another handover is on its way. */
export const useIsMutating = () => useSyncExternalStore(subscribe, isMutating, isMutating);
