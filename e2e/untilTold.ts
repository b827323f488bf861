import type { Page } from '@playwright/test';

/**
 * Waits in the page itself for words that stand there for a few seconds only: on a busy machine, a look from outside
 * could come too late. Call it before what leads to them, and wait for what it gives after.
 */
export const untilTold = (page: Page, words: string) =>
  page.waitForFunction((wanted) => document.body.textContent?.includes(wanted), words);
