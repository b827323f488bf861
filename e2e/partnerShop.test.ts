import { signIn } from './signIn';
import { expect, test } from './test';

test('a partner’s shop opens once there is an address, and knows who comes once it may', async ({
  page,
}) => {
  await signIn(page, 'manyLists');
  const medivo = page.getByRole('button', { name: 'Medivo' });
  await medivo.click();
  await page.getByRole('button', { name: 'Naar Medivo' }).click();

  await page.getByRole('textbox', { name: /^Postcode/ }).fill('9000');
  await page.getByRole('option', { name: '9000, Gent' }).click();
  await page.getByRole('textbox', { name: /^Straat/ }).fill('Kerkstraat');
  await page.getByRole('textbox', { name: /^Huisnummer/ }).fill('12');
  await page.getByRole('button', { name: 'Opslaan' }).click();

  const shop = page.frameLocator('iframe');
  await shop.getByRole('button', { name: 'Ja, deel mijn gegevens' }).click();
  const greeting = shop.getByRole('heading', { name: 'Dag Sofie' });
  await expect(greeting).toBeVisible();
  await shop.getByRole('button', { name: 'Advies op een andere site' }).click();
  await expect(page.getByRole('dialog')).toContainText('www.example.com');
  await page.getByRole('button', { name: 'Annuleren' }).click();
  // It has a close button of the same name, for screen readers.
  await expect(page.getByText('www.example.com')).toBeHidden();

  await page.getByRole('button', { name: 'Sluiten' }).click();
  await medivo.click();
  await expect(greeting).toBeVisible();
});
