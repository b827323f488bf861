import { expect, type Page } from '@playwright/test';
import { SEED_CUSTOMERS, SEED_PASSWORD } from '../backend/world/customers.ts';

type State = (typeof SEED_CUSTOMERS)[number]['state'];

/** From the first screen to the tabs, in Dutch, as the first customer in that state. */
export async function signIn(page: Page, state: State = 'complete') {
  const customer = SEED_CUSTOMERS.find((seeded) => seeded.state === state)!;
  await page.goto('/');
  await page.getByRole('button', { name: 'Alle cookies aanvaarden' }).click();
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Aanmelden' }).click();
  const provider = await opened;
  await provider.getByLabel('E-mailadres').fill(customer.email!);
  await provider.getByLabel('Wachtwoord', { exact: true }).fill(SEED_PASSWORD);
  await provider.getByRole('button', { name: 'Aanmelden' }).click();
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();
}
