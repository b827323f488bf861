import { expect, type Page } from '@playwright/test';
import {
  SEED_CUSTOMERS,
  SEED_PASSWORD,
  STATES_WITH_OPEN_TERMS,
} from '../backend/world/customers.ts';

type State = (typeof SEED_CUSTOMERS)[number]['state'];

/** From the first screen to the tabs, in Dutch, as the first customer in that state. */
export async function signIn(page: Page, state: State = 'complete') {
  const customer = SEED_CUSTOMERS.find((seeded) => seeded.state === state)!;
  await page.goto('/');
  await page.getByRole('button', { name: 'Alle cookies aanvaarden' }).click();
  const provider = await openProvider(page, 'Aanmelden');
  await giveCredentials(provider, customer.email!);
  if (STATES_WITH_OPEN_TERMS.includes(state)) await acceptTerms(page, 'Verder');
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();
}

/** Presses a button that leads to the identity provider, and gives the provider's window. */
export async function openProvider(page: Page, button: string): Promise<Page> {
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: button, exact: true }).click();
  return opened;
}

/** Fills in what the provider asks of who has an account, in Dutch or French. */
export async function giveCredentials(provider: Page, email: string, password = SEED_PASSWORD) {
  await provider.getByLabel(/^(E-mailadres|Adresse e-mail)$/).fill(email);
  await provider.getByLabel(/^(Wachtwoord|Mot de passe)$/).fill(password);
  await provider.getByRole('button', { name: /^(Aanmelden|Se connecter)$/ }).click();
}

/** Ticks all documents that lie over the tabs, and goes on. */
export async function acceptTerms(page: Page, button: string) {
  const confirm = page.getByRole('dialog').getByRole('button', { name: button });
  await expect(confirm).toBeVisible();
  for (const tick of await page.getByRole('dialog').getByRole('checkbox').all()) await tick.click();
  await confirm.click();
  await expect(confirm).toBeHidden();
}
