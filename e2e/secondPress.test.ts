import { pressOnceThereIs } from './pressOnceThereIs';
import { signIn } from './signIn';
import { expect, test } from './test';

test('who presses twice leaves one screen, and the browser’s way back a sheet first', async ({
  page,
}) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await page.getByRole('menuitem', { name: 'Verjaardag Lou' }).dblclick();
  const options = page.getByRole('button', { name: 'Opties' });
  await expect(options).toBeVisible();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
  await options.click();
  await expect(page.getByRole('menuitem', { name: 'Lijstje leegmaken' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('button', { name: 'Voeg product toe' }).click();
  const close = (await page.getByRole('button', { name: 'Sluiten' }).first().boundingBox())!;
  const [x, y] = [close.x + 12, close.y + 12];
  // The list's own way back lies under the cross.
  const secondPress = pressOnceThereIs(page, 'Verjaardag Lou', x, y);
  await page.mouse.click(x, y);
  await secondPress;
  await expect(options).toBeVisible();
});
