import { expectAccessible } from './expectAccessible';
import { lookRound } from './lookRound';
import { readShared } from './readShared';
import { signIn } from './signIn';
import { expect, test } from './test';

test('what a recipe needs goes on the list, but for what is in the cupboard', async ({ page }) => {
  await signIn(page);
  await page.getByRole('button', { name: /^Appeltaart, / }).click();
  const shared = await readShared(page);
  // Her name may still be on its way.
  await expect(async () => {
    await page.getByRole('button', { name: 'Dit recept delen' }).click();
    expect((await shared())?.text).toMatch(/^Emma wil een recept met je delen/);
  }).toPass();

  await page.getByRole('button', { name: 'Aantal porties verhogen' }).click();
  await page.getByRole('checkbox').first().click();
  await expectAccessible(page);
  await page.getByRole('button', { name: /^Voeg \d+ ingrediënten toe aan lijstje$/ }).click();
  await page.getByRole('menuitem', { name: 'Harvel-lijstje' }).click();
  await lookRound(page);
  const add = page.getByRole('button', { name: /^Voeg \d+ producten toe$/ });
  const added = Number((await add.textContent())!.match(/\d+/));
  await expectAccessible(page);
  // A second press doesn't add everything once more.
  await add.dblclick();
  await expect(page.getByRole('heading', { name: 'Ingrediënten toegevoegd' })).toBeVisible();
  const sent = await page.request.get('/control/requests?operation=createOrUpdateListItems');
  expect(await sent.json()).toHaveLength(1);

  await page.getByRole('button', { name: 'Bekijk Harvel-lijstje' }).click();
  const wanted = page.getByTestId('listItemsCountText');
  await expect(wanted).toHaveText(/producten$/);
  expect(Number.parseInt((await wanted.textContent())!, 10)).toBeGreaterThan(added);
});
