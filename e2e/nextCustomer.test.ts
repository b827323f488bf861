import type { Page } from '@playwright/test';
import { SEED_CUSTOMERS } from '../backend/world/customers.ts';
import { giveCredentials, openProvider, signIn } from './signIn';
import { expect, test } from './test';
import { untilDrawn } from './untilDrawn';

const NEXT = SEED_CUSTOMERS.find(({ state }) => state === 'secondFactor')!;

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Keeps the next answer to an operation until somebody lets it through. */
async function holdBack(page: Page, operation: string) {
  let letThrough!: () => void;
  const isFree = new Promise<void>((resolve) => void (letThrough = resolve));
  let isHeld = false;
  await page.route('**/graphql', async (route) => {
    if (isHeld || !route.request().postData()?.includes(operation)) return route.fallback();
    isHeld = true;
    const response = await route.fetch();
    await isFree;
    await route.fulfill({ response });
  });
  return { letThrough, untilHeld: () => expect.poll(() => isHeld).toBe(true) };
}

test('what a customer has pressed before signing out isn’t done to the next one', async ({
  page,
  baseURL,
}) => {
  await signIn(page);
  await page.goto('/pekto');
  await press(page, 'Bestelling bekijken');
  await press(page, 'Bestelling wijzigen');
  const order = page.getByRole('button', { name: 'Bevestigen', exact: true });
  await expect(order).toBeVisible();
  // What the basket is now: the order follows upon this answer.
  const { letThrough, untilHeld } = await holdBack(page, 'getBasketContext');
  await order.click();
  await untilHeld();

  await page.getByRole('link', { name: 'Profiel' }).click();
  await press(page, 'Afmelden');
  await page.getByRole('dialog').getByRole('button', { name: 'Afmelden' }).click();
  await giveCredentials(await openProvider(page, 'Aanmelden'), NEXT.email!);
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();

  const isAnswered = page.waitForEvent('requestfinished', (request) =>
    Boolean(request.postData()?.includes('getBasketContext')),
  );
  letThrough();
  await isAnswered;
  await untilDrawn(page);
  const sent = await page.request.get(`${baseURL}/control/requests?operation=pektoCheckoutOrder`);
  expect(await sent.json()).toEqual([]);
});

test('a question that stands in another tab goes with the customer', async ({ page, context }) => {
  await signIn(page);
  const askToSignOut = async (tab: Page) => {
    await tab.getByRole('link', { name: 'Profiel' }).click();
    await press(tab, 'Afmelden');
    return tab.getByRole('dialog').getByRole('button', { name: 'Afmelden' });
  };
  const open = await askToSignOut(page);
  await expect(open).toBeVisible();
  const other = await context.newPage();
  await other.goto('/');
  await (await askToSignOut(other)).click();

  await page.bringToFront();
  await expect(page.getByRole('button', { name: 'Aanmelden' })).toBeVisible();
  await expect(open).toBeHidden();
});
