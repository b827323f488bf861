import type { Page } from '@playwright/test';

/** From then on the browser can open the app without a network. */
export const untilKept = (page: Page) =>
  page.evaluate(async () => {
    await navigator.serviceWorker.ready;
    while (!(await caches.match('/'))) await new Promise((resolve) => setTimeout(resolve, 50));
  });
