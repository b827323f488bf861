import type { Page } from '@playwright/test';
import { lookRound } from './lookRound';
import { signIn } from './signIn';
import { expect, test } from './test';

/** What the keyboard has reached, as long as something lies over it or it stands out of the window. */
const findCovered = (page: Page) =>
  page.evaluate(() => {
    const reached = document.activeElement!;
    const { left, right, top, bottom } = reached.getBoundingClientRect();
    const [centre, middle] = [(left + right) / 2, (top + bottom) / 2];
    const edges = [
      [left + 4, middle],
      [right - 4, middle],
      [centre, top + 4],
      [centre, bottom - 4],
    ] as const;
    const isSeen = edges.every(([x, y]) => reached.contains(document.elementFromPoint(x, y)));
    return isSeen ? null : reached.ariaLabel || reached.textContent;
  });

test('whoever goes through the home screen by keyboard sees where they are', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('button', { name: /^Appeltaart, / })).toBeAttached();
  for (const key of ['Tab', 'Shift+Tab'])
    for (let stop = 0; stop < 30; stop++) {
      await page.keyboard.press(key);
      await expect.poll(() => findCovered(page), { intervals: [20] }).toBeNull();
    }
});

test('whoever puts a product on a list by keyboard comes back to that product', async ({
  page,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Zoek een product' }).press('Enter');
  await lookRound(page, 'Ontdek meer');
  await page.getByRole('searchbox').fill('kaas');
  await page.keyboard.press('Enter');
  await expect(page.getByText('25 producten')).toBeVisible();
  const add = page.getByRole('button', { name: 'Toevoegen aan lijstje' }).nth(3);
  await add.press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Weekboodschappen' }).press('Enter');
  // The list was chosen in a sheet, which is gone by then.
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused();
  await page.goBack();
  await expect(add).toBeFocused();
});
