/** Shared with `public/service-worker.js`. */
const CACHE = 'app';

/** Keeps the app in the browser, so that it opens without a network from now on. */
export function keepOfflineCopy(): void {
  // The development server's files change under the same names.
  if (process.env.NODE_ENV === 'production') void keepCopy().catch(() => {});
}

async function keepCopy() {
  // Missing on plain http addresses, where browsers allow neither.
  if (!('serviceWorker' in navigator) || !('caches' in globalThis)) return;
  const isFirstVisit = !navigator.serviceWorker.controller;
  await navigator.serviceWorker.register('/service-worker.js');
  if (!isFirstVisit) return;
  // What this visit has loaded so far went past the worker. The browser still has it.
  const files = performance
    .getEntriesByType('resource')
    .map(({ name }) => name)
    .filter((name) => /^\/(_expo|assets)\//.test(name.replace(location.origin, '')));
  const cache = await caches.open(CACHE);
  await cache.addAll(['/', ...new Set(files)]);
}
