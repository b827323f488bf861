import { expectAccessible } from './expectAccessible';
import { lookRound } from './lookRound';
import { signIn } from './signIn';
import { expect, test } from './test';

test('a new name is asked a reason for, and waits until somebody has looked at it', async ({
  page,
  context,
}) => {
  await signIn(page, 'secondFactor');
  await page.getByRole('link', { name: 'Profiel' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Thomas Renard' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Persoonlijke gegevens' }).click();

  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Doorgaan' }).click();
  const provider = await opened;
  await provider.getByRole('button', { name: 'Vul deze code in' }).click();
  await provider.getByRole('button', { name: 'Bevestig' }).click();

  await page.getByRole('button', { name: 'Persoonlijke gegevens' }).click();
  await page.getByRole('textbox', { name: 'Achternaam' }).fill('Vandenberghe');
  const save = page.getByRole('button', { name: 'Opslaan' });
  await save.click();
  await expect(page.getByRole('heading', { name: 'Wijziging gegevens' })).toBeVisible();
  await page.getByRole('textbox', { name: 'Reden van de wijziging' }).fill('Getrouwd');
  await save.click();

  await expect(page.getByText(/^Thomas Renard, Man/)).toBeVisible();
  await page.getByRole('button', { name: 'Telefoonnummer' }).click();
  await page.getByRole('textbox', { name: 'Gsm-nummer' }).fill('0470 98 76 54');
  await save.click();
  await expect(page.getByRole('button', { name: /^Telefoonnummer.*98 76 54/ })).toBeVisible();
  await page.getByRole('button', { name: 'Contacteer onze klantendienst' }).click();
  await expect(page.getByRole('link', { name: 'Bel ons' })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Thomas Renard' }).click();
  await page.getByRole('button', { name: 'Voedingsvoorkeuren' }).click();
  await page.getByRole('menuitem', { name: 'Allergieën en intoleranties' }).click();
  await page.getByRole('checkbox', { name: 'Gluten' }).click();
  await page.getByRole('checkbox', { name: 'Productinfo' }).click();
  await page.getByRole('button', { name: 'Toepassen' }).click();
  await page.getByRole('link', { name: 'Home' }).click();
  await page.getByRole('button', { name: 'Zoek een product' }).click();
  await lookRound(page, 'Ontdek meer');
  await page.getByRole('searchbox').fill('volkorenbrood');
  await page.getByRole('searchbox').press('Enter');
  await page.getByRole('link', { name: 'Harvel Volkorenbrood 800 g' }).click();
  await expect(page.getByRole('group', { name: /^Gluten\. Voldoet niet/ })).toBeVisible();
});

test('another language changes everything in place, another country begins afresh', async ({
  page,
}) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Instellingen' }).click();
  await page.getByRole('button', { name: 'Taal' }).click();
  await page.getByRole('radio', { name: 'Français' }).click();
  await expect(page.getByRole('heading', { name: 'Langue' })).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Pays' }).click();
  await page.getByRole('radio', { name: 'France' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Confirmer' }).click();
  await expect(page.getByRole('link', { name: 'Accueil' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Listes' })).toBeHidden();

  await page.getByRole('link', { name: 'Profil' }).click();
  await page.getByRole('button', { name: 'Service client' }).click();
  await page.getByRole('button', { name: 'Contactez-nous' }).click();
  // France has one customer service for everything.
  await expect(page.getByRole('heading', { name: 'Service clientèle Yelto France' })).toBeVisible();
});
