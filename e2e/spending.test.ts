import { expectAccessible } from './expectAccessible';
import { signIn } from './signIn';
import { expect, test } from './test';

/** "€ 1.234,50" in a longer text. */
const priceIn = (text: string | null) => text?.match(/€\s[\d.]+,\d\d/)?.[0];

test('a customer hears on what a month’s money went, and opens a receipt', async ({ page }) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Uitgaven' }).click();
  const lastMonth = page.getByTestId('purchaseStatisticsListItem').nth(1);
  const spent = priceIn(await lastMonth.textContent());
  await expectAccessible(page);

  await lastMonth.click();
  const chart = page.getByRole('slider', { name: spent });
  await chart.press('ArrowRight');
  const largest = page.getByTestId('purchaseStatisticsCategoryListItem_1_0');
  await expect(chart).toHaveAttribute(
    'aria-valuetext',
    `${await largest.getAttribute('aria-label')} ${priceIn(await largest.textContent())}`,
  );
  await expectAccessible(page);

  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Kastickets' }).click();
  await page.getByRole('menuitem', { name: 'Rilo Gent' }).first().press('Enter');
  await expect(page.getByRole('dialog', { name: /^Kasticket-.*\.pdf$/ })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menuitem', { name: 'Rilo Gent' }).first()).toBeFocused();
  await expectAccessible(page);
});
