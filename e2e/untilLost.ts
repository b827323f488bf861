import type { Page } from '@playwright/test';

/** Ends once the server has done what was asked, and its answer got lost: `kind: 'lost'` of `control`. */
export const untilLost = (page: Page, operation: string) =>
  page.waitForEvent('requestfailed', (request) => request.postData()?.includes(operation) ?? false);
