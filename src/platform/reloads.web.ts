import { tabMemory } from './tabMemory.web';

const KEY = 'kept';

let kept = takeKept();
const readers = new Map<string, () => unknown>();

/** What `keepForReload` has kept under this name as the page was loaded again. */
export const getKept = (name: string): unknown => kept[name];

/** Reads it only when the page goes: until then nothing lies in the browser's storage. Returns how to stop. */
export function keepForReload(name: string, read: () => unknown): () => void {
  readers.set(name, read);
  return () => void readers.delete(name);
}

/** It was another customer's. */
export function forgetKept(): void {
  kept = {};
}

function takeKept(): Record<string, unknown> {
  const text = tabMemory.get(KEY);
  tabMemory.remove(KEY);
  return JSON.parse(text ?? '{}');
}

addEventListener('pagehide', () => {
  const values = Array.from(readers, ([name, read]) => {
    const value = read();
    // Who hasn't begun again since the last time has nothing new. `null` is news: something was taken back.
    return [name, value === undefined ? kept[name] : value];
  });
  tabMemory.set(KEY, JSON.stringify(Object.fromEntries(values)));
});
