import { createContext, runInContext } from 'node:vm';

/** What the phones' engine brings besides the language. React Native and Expo add the rest themselves. */
const OWN_GLOBALS = ['TextDecoder', 'TextEncoder', 'atob', 'btoa', 'console'];
const TIMERS = ['clearInterval', 'clearTimeout', 'setInterval', 'setTimeout'];

/** Parts of the language that Node has and that engine may lack, by their owner. */
const MISSING: [owner: object, names: string[]][] = [
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted']],
  [Promise, ['try', 'withResolvers']],
  [RegExp, ['escape']],
  [Intl, ['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale']],
  [Intl, ['PluralRules', 'RelativeTimeFormat', 'Segmenter']],
  [globalThis, ['Atomics', 'Iterator', 'SharedArrayBuffer', 'Temporal', 'WebAssembly']],
];

const language: string[] = runInContext('Object.getOwnPropertyNames(globalThis)', createContext());

/**
 * Takes away whatever Node offers and a phone doesn't, so that code which needs it fails here as it would there.
 * Node's own modules go on working.
 */
export function becomePhoneEngine(): void {
  const { clearTimeout, performance, setTimeout } = globalThis;
  const kept = new Set([...language, ...OWN_GLOBALS, ...TIMERS]);
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (!kept.has(name)) Reflect.deleteProperty(globalThis, name);
  }
  for (const [owner, names] of MISSING) {
    for (const name of names) Reflect.deleteProperty(owner, name);
  }
  Object.assign(globalThis, {
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    nativePerformanceNow: () => performance.now(),
    requestAnimationFrame: (draw: (now: number) => void) =>
      setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
  });
}
