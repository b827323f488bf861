import type { Page } from '@playwright/test';
import { acceptTerms, giveCredentials, openProvider, signIn } from './signIn';
import { expect, test } from './test';

const headed = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const atPath = (path: string) => (url: URL) => url.pathname + url.search === path;

test('typed addresses open their screens, with the way back below them', async ({ page }) => {
  await signIn(page);

  await page.goto('/customer-services');
  await expect(headed(page, 'Klantendienst')).toBeVisible();
  await page.reload();
  await expect(headed(page, 'Klantendienst')).toBeVisible();
  await page.getByRole('button', { name: 'Terug' }).click();
  await expect(headed(page, 'Profiel')).toBeVisible();

  // The old form of a link.
  await page.goto('/dkm-ads?productIds=1');
  await expect(page).toHaveURL(atPath('/dkm/ads?productIds=1'));

  await page.goto('/pekto/order-detail?orderId=5');
  await page.getByRole('button', { name: 'Sluiten' }).click();
  await expect(page).toHaveURL(atPath('/home'));
  await page.goBack();
  await expect(page).toHaveURL(atPath('/dkm/ads?productIds=1'));
});

test('an address that leads nowhere, or further than a link may, does no harm', async ({
  page,
  context,
  control,
}) => {
  // Who opens the app so often would be invited to it, before the tabs.
  await context.grantPermissions(['notifications']);
  await signIn(page);
  await page.goto('/notifications?screen=NOTIFICATION_INBOX_MESSAGE_DETAIL');
  await expect(headed(page, 'Inbox')).toBeVisible();
  await expect(page).toHaveURL(atPath('/notifications'));

  await control({ remoteValues: { lists: false } });
  for (const path of ['/shopping-lists', '/pekto/basket', '/no/such/page', '/home/recipe/%25']) {
    await page.goto(path);
    await expect(page).toHaveURL(atPath(path.includes('recipe') ? path : '/home'));
  }
});

test('signed out, only customer service opens; a recipe waits for the customer', async ({
  page,
}) => {
  const welcome = headed(page, 'Welkom bij Yelto');
  await page.goto('/customer-services');
  await expect(headed(page, 'Klantendienst')).toBeVisible();
  await page.getByRole('button', { name: 'Sluiten' }).click();
  await expect(welcome).toBeVisible();

  await page.goto('/home/recipe/R1093');
  await expect(welcome).toBeVisible();
  await page.goto('/shopping-lists');
  await expect(welcome).toBeVisible();
  await signIn(page);
  await expect(page).toHaveURL(atPath('/home/recipe/R1093'));
});

test('an invitation to a list waits while somebody who tries the app signs in', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Alle cookies aanvaarden' }).click();
  await page.getByRole('button', { name: 'Verder zonder account' }).click();
  await acceptTerms(page, 'Verder');

  await page.goto('/sharedlist/yelto?code=K7DM2QXA');
  await giveCredentials(await openProvider(page, 'Aanmelden'), 'emma.verlinden@example.com');
  await page.getByRole('button', { name: 'Neem deel aan lijstje' }).click();
  await expect(headed(page, 'Weekboodschappen')).toBeVisible();
});

test('a web application of ours knows its customer, and closes its screen', async ({ page }) => {
  await signIn(page);
  await page.goto('/pass-along');
  const application = page.frameLocator('iframe');
  await expect(application.getByText(/^Shown by the app/)).not.toContainText('nobody');
  await application.getByRole('button', { name: 'Aan de slag' }).click();
  await expect(application.getByRole('button', { name: 'Aan de slag' })).toBeHidden();
  await application.getByRole('button', { name: 'Sluiten' }).click();
  await expect(headed(page, 'Profiel')).toBeVisible();
});
