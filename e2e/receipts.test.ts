import { expectAccessible } from './expectAccessible';
import { pressOnceOffered } from './pressOnceOffered';
import { signIn } from './signIn';
import { expect, test } from './test';

test('a receipt is found by its price, another is written down with a photo, and thrown away', async ({
  page,
  control,
}) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Kastickets' }).click();
  await expectAccessible(page);

  const filter = page.getByTestId('receiptsFilterIcon');
  const show = page.getByRole('button', { name: 'Resultaten tonen' });
  await filter.click();
  await page.getByRole('menuitem', { name: 'Alle winkels' }).click();
  await page.getByRole('radio', { name: 'Rilo' }).click();
  await show.click();
  const newest = page.getByRole('menuitem').first();
  await expect(newest).toHaveAccessibleName('Rilo Gent');
  await filter.click();
  const minimum = page.getByRole('textbox', { name: 'Minimum' });
  await minimum.fill('100000');
  await expectAccessible(page);
  await show.click();
  await expect(page.getByText('0 kastickets')).toBeVisible();
  await expect(filter).toContainText('2');

  await page.getByText('Handmatig').click();
  await page.getByRole('button', { name: 'Kasticket toevoegen' }).click();
  await page.getByTestId('storeNameInput').fill('Slagerij Tom');
  await page.getByTestId('currencyInput').fill('12,67');
  await page.getByRole('button', { name: 'Bijlage toevoegen' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('menuitem', { name: 'Foto kiezen' }).click();
  await (await chooser).setFiles('src/common/assets/illustrations/error/not-found.png');
  const photo = page.getByRole('img', { name: /kasticket/ });
  await expect(photo).toBeVisible();
  await expectAccessible(page);

  // What was picked stays, however often saving fails.
  await control({ faults: { createReceipt: { kind: 'forbidden', times: 1 } } });
  const save = page.getByRole('button', { name: 'Opslaan' });
  const isTriedAgain = pressOnceOffered(page, 'Opnieuw proberen');
  await save.click();
  await isTriedAgain;

  const receipt = page.getByRole('menuitem', { name: 'Slagerij Tom' });
  await expect(receipt).toContainText('€ 12,67');
  await receipt.click();
  await expect(page.getByRole('button', { name: /kasticket/ })).toBeVisible();
  await expectAccessible(page);

  const options = page.getByRole('button', { name: 'Opties' });
  await options.click();
  await page.getByRole('menuitem', { name: 'Wijzigen' }).click();
  const amount = page.getByTestId('currencyInput');
  await amount.fill('15');
  await control({ faults: { updateReceipt: { kind: 'forbidden', times: 1 } } });
  const refusal = page.waitForResponse((answer) => answer.status() === 403);
  await save.click();
  await refusal;
  await control({ faults: { updateReceipt: { kind: 'lost', times: 1 } } });
  await amount.fill('51');
  await save.click();
  await expect(receipt).toContainText('€ 51,00');
  await receipt.click();
  await expect(page.getByRole('group', { name: 'Bedrag' })).toContainText('€ 51,00');
  await options.click();
  await page.getByRole('menuitem', { name: 'Verwijderen' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Verwijderen' }).click();
  await expect(receipt).toBeHidden();
  await page.reload();
  await expect(page.getByRole('menuitem', { name: 'Bakkerij Maes' })).toBeVisible();
  await expect(receipt).toBeHidden();
});
