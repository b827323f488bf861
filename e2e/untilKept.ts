import type { Page } from '@playwright/test';

/** From then on the browser can open the app without a network, with all that this page has loaded: a file of that name too. */
export const untilKept = (page: Page, file = '') =>
  page.evaluate(async (wanted) => {
    await navigator.serviceWorker.ready;
    const isKept = async () => {
      const loaded = performance
        .getEntriesByType('resource')
        .map(({ name }) => name)
        .filter((name) => /^\/(_expo|assets)\//.test(name.replace(location.origin, '')));
      const found = ['/', ...loaded].map((name) => caches.match(name, { ignoreVary: true }));
      return (
        loaded.some((name) => name.includes(wanted)) && (await Promise.all(found)).every(Boolean)
      );
    };
    while (!(await isKept())) await new Promise((resolve) => setTimeout(resolve, 50));
  }, file);
