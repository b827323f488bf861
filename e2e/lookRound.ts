import type { Page } from '@playwright/test';

/** The first visit to a shop begins with a look round. In Dutch. */
export async function lookRound(page: Page, lastButton = 'Verder') {
  for (const name of ['Volgende', 'Volgende', lastButton]) {
    await page.getByRole('button', { name, exact: true }).click();
  }
}
