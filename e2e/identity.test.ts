import { SEED_CUSTOMERS } from '../backend/world/customers.ts';
import { giveCredentials, openProvider, signIn } from './signIn';
import { expect, test } from './test';

const email = SEED_CUSTOMERS.find(({ state }) => state === 'secondFactor')!.email!;

test('who refuses cookies signs in at the third try, is not measured, and leaves nothing readable', async ({
  page,
  baseURL,
}) => {
  await fetch(`${baseURL}/sinks`, { method: 'DELETE' });
  await page.goto('/');
  await page.getByRole('button', { name: 'Alle cookies weigeren' }).click();

  await openProvider(page, 'Aanmelden');
  await page.getByRole('button', { name: 'Annuleren' }).click();
  const provider = await openProvider(page, 'Aanmelden');
  await giveCredentials(provider, email, 'forgotten');
  await expect(provider.getByRole('alert')).toBeVisible();
  await giveCredentials(provider, email);
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();

  const getKept = () =>
    page.evaluate(() =>
      JSON.stringify([{ ...localStorage }, { ...sessionStorage }, document.cookie]),
    );
  await page.evaluate(() => setTimeout(() => Promise.reject(new Error('A crash'))));
  // A report would leave at once, and what the server has told is written down later.
  await expect.poll(getKept).toContain('OFFLINE_CACHE');
  for (const service of ['crashes', 'attribution']) {
    expect(await (await fetch(`${baseURL}/sinks/${service}`)).json()).toEqual([]);
  }
  const kept = await getKept();
  expect(kept).not.toContain(email);
  expect(kept).not.toMatch(/eyJ[\w-]+\.eyJ/);
});

test('an app that was loaded anew during the sign-in is signed in all the same', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Alle cookies weigeren' }).click();
  const provider = await openProvider(page, 'Aanmelden');
  await page.reload();
  await expect(page.getByRole('button', { name: 'Aanmelden', exact: true })).toBeVisible();
  await giveCredentials(provider, email);
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();
  await expect(provider.getByRole('link', { name: 'Home' })).toBeVisible();
});

test('who signs out without a network is out, also after a restart', async ({ page, context }) => {
  await signIn(page, 'secondFactor');
  await page.getByRole('link', { name: 'Profiel' }).click();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Afmelden' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Afmelden' }).click();
  await expect(page.getByRole('link', { name: 'Home' })).toBeHidden();
  await context.setOffline(false);
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Welkom bij Yelto' })).toBeVisible();
});
