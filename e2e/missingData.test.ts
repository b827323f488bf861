import { expectAccessible } from './expectAccessible';
import { giveCredentials, openProvider } from './signIn';
import { expect, test } from './test';
import { untilTold } from './untilTold';

test('the app opens once the server knows who a customer is and where they live', async ({
  page,
  control,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Alle cookies aanvaarden' }).click();
  const provider = await openProvider(page, 'Aanmelden');
  await giveCredentials(provider, 'jonas.wauters@example.com');

  await expect(page.getByRole('heading', { name: 'Vervolledig je profiel' })).toBeVisible();
  const goOn = page.getByRole('button', { name: 'Verder' });
  const birthday = page.getByLabel('Geboortedatum');
  await birthday.fill('2015-03-04');
  await goOn.click();
  await expect(page.getByText('Je moet minstens 18 jaar zijn')).toBeVisible();
  await expectAccessible(page);
  await birthday.fill('1990-03-04');
  await page.getByRole('button', { name: 'Man', exact: true }).click();
  await page.getByRole('textbox', { name: 'Telefoonnummer' }).fill('0470 12 34 56');
  await goOn.click();

  await expect(page.getByRole('heading', { name: 'Geef je adres in' })).toBeVisible();
  // Nothing leads past the question.
  await page.goBack();
  await page.getByRole('textbox', { name: 'Postcode' }).pressSequentially('90');
  await page.getByRole('option', { name: '9000, Gent' }).click();
  await page.getByRole('textbox', { name: 'Straat' }).pressSequentially('Veld');
  await page.getByRole('option', { name: 'Veldstraat' }).click();
  await page.getByRole('textbox', { name: 'Huisnummer' }).fill('3');
  await expectAccessible(page);
  await control({ faults: { updateAddress: { kind: 'failure', times: 1 } } });
  const save = page.getByRole('button', { name: 'Opslaan' });
  const isRefused = untilTold(page, 'Er ging iets mis');
  await save.click();
  await isRefused;
  await page.getByRole('textbox', { name: 'Huisnummer' }).fill('5');
  // Saved, but the app can't see it.
  await control({ faults: { getProfile: { kind: 'failure' } } });
  await save.click();
  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Jonas Wauters' }).click();
  await page.getByRole('button', { name: 'Persoonlijke gegevens' }).click();
  const check = await openProvider(page, 'Doorgaan');
  await check.getByRole('textbox', { name: 'Gsm-nummer' }).fill('+32470123456');
  await check.getByRole('button', { name: 'Ga verder' }).click();
  await check.getByRole('button', { name: 'Vul deze code in' }).click();
  await check.getByRole('button', { name: 'Bevestig' }).click();
  await expect(page.getByRole('button', { name: /^Adres Veldstraat 5 / })).toBeVisible();
});
