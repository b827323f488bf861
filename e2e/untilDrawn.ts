import type { Page } from '@playwright/test';

/** What has happened by now can be seen. */
export const untilDrawn = (page: Page) =>
  page.evaluate(
    () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))),
  );
