import { expectAccessible } from './expectAccessible';
import { giveCredentials, openProvider } from './signIn';
import { expect, test } from './test';

test.use({ locale: 'fr-BE' });

test('a customer can’t go on before every document is agreed to and recorded', async ({
  page,
  control,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Accepter tous les cookies' }).click();
  const provider = await openProvider(page, 'Se connecter');
  await giveCredentials(provider, 'emma.verlinden@example.com');

  const terms = page.getByRole('dialog');
  const goOn = terms.getByRole('button', { name: 'Continuer' });
  const yelto = terms.getByRole('checkbox', { name: /de Yelto$/ });
  const pikwell = terms.getByRole('checkbox', { name: /de Pikwell$/ });
  await yelto.click();
  await goOn.click();
  const missing = terms.getByRole('checkbox', { name: /^Pour continuer/ });
  await expect(missing).toHaveCount(1);
  await expect(missing).toBeFocused();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await missing.press('Space');
  await expect(pikwell).toBeChecked();

  await control({ faults: { acceptTermsAndConditions: { kind: 'failure', times: 1 } } });
  await goOn.click();
  await expect(terms.getByText(/^Une erreur s'est produite/)).toBeVisible();
  await expect(terms.getByRole('checkbox')).toHaveCount(1);
  await expect(terms.getByRole('checkbox')).toBeChecked();
  await goOn.click();
  await expect(terms).toBeHidden();
  await page.getByRole('button', { name: 'Code QR Yelto' }).click();
  await expect(page.getByText('Emma', { exact: true })).toBeVisible();
});
