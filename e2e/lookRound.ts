import type { Page } from '@playwright/test';

/** The first visit to a shop begins with a look round, whose pages also go on by themselves. In Dutch. */
export async function lookRound(page: Page, lastButton = 'Verder') {
  const button = page.getByRole('button', { name: new RegExp(`^(Volgende|${lastButton})$`) });
  let pressed: string | null = null;
  while (pressed !== lastButton) {
    // Read and pressed at once: a moment later it can be the button of the next page.
    pressed = await button.evaluate((element: HTMLElement) => {
      element.click();
      return element.textContent;
    });
  }
}
