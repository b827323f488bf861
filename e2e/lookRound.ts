import type { Page } from '@playwright/test';

/** The first visit to a shop begins with a look round. In Dutch. */
export async function lookRound(page: Page) {
  for (const name of ['Volgende', 'Volgende', 'Verder']) {
    await page.getByRole('button', { name, exact: true }).click();
  }
}
