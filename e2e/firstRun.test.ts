import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { leaveFor } from './leaveFor';
import { pressOnceThereIs } from './pressOnceThereIs';
import { readCode } from './readCode';
import { showToCamera } from './showToCamera';
import { acceptTerms, giveCredentials, openProvider } from './signIn';
import { expect, test } from './test';

/** The first tab: whoever sees it is in. */
const home = (page: Page) => page.getByRole('link', { name: /^(Home|Accueil)$/ });

/** Too long for one line of the screen. */
const LONG_NAME = 'Maximiliaanwilhelminusalexandrinusbertha';

/** Makes an account at the provider, in English or Dutch. */
async function registerNewcomer(provider: Page) {
  await provider.getByLabel(/^(First name|Voornaam)$/).fill(LONG_NAME);
  await provider.getByLabel(/^(Last name|Achternaam)$/).fill('Maes');
  await provider.getByLabel(/^(E-mail address|E-mailadres)$/).fill('robin.maes@example.com');
  await provider.getByLabel(/^(Password|Wachtwoord)$/).fill('Welkom-123');
  await provider.getByRole('button', { name: /^(Create an|Maak een) account$/ }).click();
}

/** Answers what the provider's form didn't ask: who the customer is, and where they live. */
async function completeProfile(
  page: Page,
  [country, number]: [country: string, number: string],
  live: (page: Page) => Promise<void>,
) {
  await page.getByTestId('dateOfBirthInput').fill('1990-03-04');
  await page.getByRole('button', { name: /^(Female|Vrouw)$/ }).click();
  await page.getByRole('combobox', { name: /^(Country code|Landcode)/ }).selectOption(country);
  await page.getByRole('textbox', { name: /^(Phone number|Telefoonnummer)$/ }).fill(number);
  await page.getByRole('button', { name: /^(Continue|Verder)$/ }).click();
  await live(page);
  await page.getByRole('button', { name: /^(Save|Opslaan)$/ }).click();
}

async function liveInLille(page: Page) {
  await page.getByRole('combobox', { name: 'Country', exact: true }).selectOption('France');
  await page.getByRole('textbox', { name: 'Postal code' }).fill('59000');
  await page.getByRole('textbox', { name: 'City' }).fill('Lille');
  await page.getByRole('textbox', { name: 'Street' }).fill('Rue des Champs');
  await page.getByRole('textbox', { name: 'House number' }).fill('18');
}

async function liveInGhent(page: Page) {
  await page.getByRole('textbox', { name: 'Postcode' }).pressSequentially('90');
  await page.getByRole('option', { name: '9000, Gent' }).click();
  await page.getByRole('textbox', { name: 'Straat' }).pressSequentially('Veld');
  await page.getByRole('option', { name: 'Veldstraat' }).click();
  await page.getByRole('textbox', { name: 'Huisnummer' }).fill('3');
}

test.describe('on a device that speaks none of the app’s languages', () => {
  test.use({ locale: 'de-DE' });

  test('a newcomer chooses a language, decides about cookies and registers with a card', async ({
    page,
  }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'English' }).click();

    const question = page.getByRole('dialog', { name: 'The choice is yours' });
    await expect(question).toBeVisible();
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    await page.mouse.click(195, 40);
    await question.getByRole('button', { name: 'Set it yourself' }).click();
    await expect(page.getByRole('heading', { name: 'Cookies' })).toBeFocused();
    await expect(page.getByText('Necessary cookies')).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Back' }).click();
    await question.getByRole('button', { name: 'Accept all cookies' }).click();
    await page.reload();

    await page.getByRole('button', { name: 'Create an account' }).click();
    await page.getByRole('button', { name: 'I have an Yelto card' }).click();
    const number = page.getByRole('textbox', { name: 'Yelto Card Number' });
    const confirm = page.getByRole('button', { name: 'Confirm' });
    for (const [typed, message] of [
      ['', 'Enter your Yelto card number or scan your QR code'],
      ['25007777000', 'Enter the 12 digits of your Yelto card number'],
      ['250077770001 ', 'Enter the 12 digits of your Yelto card number'],
    ] as const) {
      await number.fill(typed);
      await confirm.click();
      await expect(page.getByText(message)).toBeVisible();
    }
    await number.fill('250077770001');
    await confirm.click();

    const postalCode = page.getByRole('textbox', { name: 'Postal Code' });
    await page.getByRole('textbox', { name: 'House Number' }).fill('7');
    await confirm.click();
    await expect(page.getByText('Please enter a valid zip code')).toBeVisible();
    await postalCode.fill('9999');
    await confirm.click();
    const refusal = page.getByText('Postal Code and/or houseNumber is incorrect');
    await expect(refusal).toBeVisible();
    await expectAccessible(page);
    await postalCode.fill('2000');
    await expect(refusal).toBeHidden();

    const provider = await openProvider(page, 'Confirm');
    await expect(provider.getByText('2500 7777 0001')).toBeVisible();
    await expectAccessible(provider);
    await registerNewcomer(provider);
    await completeProfile(page, ['+33', '0612345678'], liveInLille);
    await expect(page.getByRole('radio', { name: 'France' })).toBeChecked();
    await page.getByRole('button', { name: 'Ready' }).click();
    await acceptTerms(page, 'Further');
    await expect(home(page)).toBeVisible();
  });

  test('who presses a language twice presses nothing on the next screen', async ({ page }) => {
    // On such a low screen a language lies where the sign-in buttons come.
    await page.setViewportSize({ width: 320, height: 568 });
    await page.goto('/');
    const language = await page.getByRole('button', { name: 'Français' }).boundingBox();
    const [x, y] = [language!.x + 50, language!.y + 20];
    const secondPress = pressOnceThereIs(page, 'Bienvenue', x, y);
    await page.mouse.click(x, y);
    await secondPress;
    await expect(page.getByRole('button', { name: 'Refuser tous les cookies' })).toBeVisible();
    await expect(page.getByText('Bienvenue sur Yelto')).toBeVisible();
  });
});

test.describe('in French', () => {
  test.use({ locale: 'fr-BE' });

  test('cookies are refused before the list of them has come, and a card that has an account leads to it', async ({
    page,
    control,
  }) => {
    await control({ faults: { getCookieConsents: { kind: 'none', delay: 3_000 } } });
    await page.goto('/');
    await page.getByRole('button', { name: 'Refuser tous les cookies' }).click();
    await page.getByRole('button', { name: 'Créer un compte' }).click();
    await page.getByRole('button', { name: "J'ai une carte Yelto" }).click();
    await page.getByRole('textbox', { name: 'Numéro de carte Yelto' }).fill('250012345678');
    await page.keyboard.press('Enter');
    await page.getByRole('textbox', { name: 'Code postal' }).fill('9000');
    await page.getByRole('textbox', { name: 'Numéro de maison' }).fill('12');
    const provider = await openProvider(page, 'Confirmer');
    await expect(provider.getByLabel('Adresse e-mail')).toHaveValue('emma.verlinden@example.com');
    await giveCredentials(provider, 'emma.verlinden@example.com');
    await acceptTerms(page, 'Continuer');
    await expect(home(page)).toBeVisible();
  });
});

test('who has no time tries the app, and registers without a card from there', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Alle cookies aanvaarden' }).click();
  await page.getByRole('button', { name: 'Verder zonder account' }).click();
  await acceptTerms(page, 'Verder');

  await page.getByRole('button', { name: 'Yelto QR-code' }).click();
  await page.getByRole('button', { name: 'Account aanmaken' }).click();
  const provider = await openProvider(page, 'Verder zonder kaart');
  await registerNewcomer(provider);
  await completeProfile(page, ['+32', '0470123456'], liveInGhent);
  await acceptTerms(page, 'Verder');

  const question = page.getByRole('heading', { name: 'Bevestig je e-mailadres' });
  await expect(question).toBeVisible();
  await leaveFor(page, () =>
    page.request.post('/control/confirm-email', { data: { email: 'robin.maes@example.com' } }),
  );
  await expect(question).toBeHidden();
  await page.getByRole('button', { name: 'Yelto QR-code' }).click();
  await expect(page.getByText(LONG_NAME)).toBeInViewport({ ratio: 1 });
});

test('the camera reads the number of a card from its code', async ({ page, context }) => {
  // What reads the code is fetched when the camera opens, and doesn't always come at once.
  await context.route(/\.wasm$/, (route) => route.abort(), { times: 2 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Alle cookies aanvaarden' }).click();
  await page.getByRole('button', { name: 'Snel een QR-code nodig?' }).click();
  // The sheet is still on its way up when its texts are there.
  await expect.poll(() => readCode(page)).toContain('250099990001');
  const code = await page.screenshot();
  await page.keyboard.press('Escape');

  await showToCamera(page, code);
  await page.getByRole('button', { name: 'Een account aanmaken' }).click();
  await page.getByRole('button', { name: 'Ik heb een Yelto-kaart' }).click();
  await page.getByRole('button', { name: 'Barcode scannen' }).click();
  await expect(page.getByRole('textbox', { name: 'Yelto-kaartnummer' })).toHaveValue(
    '250099990001',
  );
});
