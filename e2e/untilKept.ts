import type { Page } from '@playwright/test';

/** From then on the browser can open the app without a network, and has a file of that name. */
export const untilKept = (page: Page, file = '') =>
  page.evaluate(async (wanted) => {
    await navigator.serviceWorker.ready;
    const isKept = async () => {
      const files = await (await caches.open('app')).keys();
      return (await caches.match('/')) && files.some(({ url }) => url.includes(wanted));
    };
    while (!(await isKept())) await new Promise((resolve) => setTimeout(resolve, 50));
  }, file);
