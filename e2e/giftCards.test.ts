import { expectAccessible } from './expectAccessible';
import { signIn } from './signIn';
import { expect, test } from './test';
import { untilTold } from './untilTold';

test('a gift card is added, the next one too, and the till gets to see the code', async ({
  page,
}) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Waardebonnen' }).click();

  const add = page.getByRole('button', { name: 'Waardebon toevoegen' });
  const barcode = page.getByRole('textbox', { name: 'Barcode' });
  const code = page.getByRole('textbox', { name: 'Veiligheidscode' });
  await add.click();
  await barcode.fill('6299 0000 0000 0017');
  await code.fill('1111');
  await page.getByRole('checkbox').click();
  await expectAccessible(page);
  const isWrong = untilTold(page, 'De veiligheidscode komt niet overeen');
  await add.click();
  await isWrong;
  await code.fill('1234');
  await add.click();
  // Asked once, after the first card.
  await page.getByRole('button', { name: 'Ik doe dit later' }).click();
  await expect(page.getByText('€ 25,00', { exact: true })).toBeVisible();

  await add.click();
  await barcode.fill('6299000000000025');
  await code.fill('4321');
  await page.getByRole('checkbox').click();
  const isAdded = untilTold(page, 'Je waardebon is toegevoegd');
  await add.click();
  await isAdded;

  await page.getByRole('menuitem', { name: 'Cadeaukaart Harvel' }).first().click();
  const number = page.getByRole('heading', { name: 'Referentienummer' });
  await expect(number).toContainText('6299000000000025');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Yelto QR-code tonen' }).click();
  await expect(page.getByRole('heading', { name: 'Emma' })).toBeVisible();
  await page.getByRole('button', { name: 'Terug' }).click();
  await expect(number).toContainText('6299000000000025');
});
