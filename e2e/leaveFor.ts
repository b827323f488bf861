import type { Page } from '@playwright/test';

/** The customer looks at something else for a while, and comes back. */
export async function leaveFor(page: Page, elsewhere: () => Promise<unknown>) {
  const show = (state: DocumentVisibilityState) =>
    page.evaluate((visibility) => {
      Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await show('hidden');
  await elsewhere();
  await show('visible');
}
