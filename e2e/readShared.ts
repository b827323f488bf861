import type { Page } from '@playwright/test';

/** Takes the place of the share sheet; then tells what the customer has sent last. */
export async function readShared(page: Page): Promise<() => Promise<ShareData | undefined>> {
  await page.evaluate(() => {
    navigator.share = async (shared) => void Object.assign(window, { shared });
  });
  return () => page.evaluate(() => (window as unknown as { shared?: ShareData }).shared);
}
