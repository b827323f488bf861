import { readdirSync } from 'node:fs';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './test';

/** A family of components is a file of the gallery whose name begins with a small letter. */
const families = readdirSync('src/debug/gallery')
  .filter((file) => /^[a-z]\w*\.tsx$/.test(file))
  .map((file) => file.slice(0, -'.tsx'.length));

for (const family of families) {
  test(`${family}: no component breaks a rule of accessibility`, async ({ page }) => {
    await page.goto(`/?gallery=${family}`);
    await expect(page.getByRole('main').getByRole('heading').first()).toBeVisible();
    await expectAccessible(page);
  });
}

test('a component is found by the name under which it is imported', async ({ page }) => {
  await page.goto('/?gallery');
  await page.getByRole('searchbox').fill('RangeChart');
  await expect(page.getByRole('link')).toHaveCount(1);
  await page.getByRole('link', { name: 'Charts' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Range charts' })).toBeVisible();
});

test('the keyboard alone reaches and works every kind of control', async ({ page }) => {
  await page.goto('/?gallery=choices');
  const choice = page.getByRole('checkbox', { name: 'Choice' });
  await choice.focus();
  await page.keyboard.press('Space');
  await expect(choice).not.toBeChecked();

  const pickUp = page.getByRole('radio', { name: /pick-up point/ });
  while (!(await pickUp.evaluate((element) => element === document.activeElement))) {
    await page.keyboard.press('Tab');
  }
  await page.keyboard.press('Enter');
  await expect(pickUp).toBeChecked();

  await page.getByRole('button', { name: 'More servings' }).press('Enter');
  await expect(page.getByText('5 servings')).toBeVisible();
});
