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
  const { serviceWorker } = navigator;
  const isFirstVisit = !serviceWorker.controller;
  await serviceWorker.register('/service-worker.js');
  if (!isFirstVisit) return;
  // The event that tells of it can get lost.
  while (!serviceWorker.controller) await new Promise((resolve) => setTimeout(resolve, 100));
  new PerformanceObserver((loaded) => {
    for (const file of loaded.getEntries() as PerformanceResourceTiming[]) showToWorker(file);
  }).observe({ type: 'resource', buffered: true });
  await (await caches.open(CACHE)).add('/');
}

/**
 * What was asked for before the worker took over went past it, even if it comes much later. The worker keeps what it is
 * asked for, and the browser still has it.
 */
function showToWorker({ name, workerStart, initiatorType }: PerformanceResourceTiming) {
  // What is fetched here comes by as well.
  const isSeen = workerStart > 0 || initiatorType === 'fetch';
  if (isSeen || !/^\/(_expo|assets)\//.test(name.replace(location.origin, ''))) return;
  void fetch(name, { cache: 'force-cache' }).catch(() => {});
}
