import type { BrowserContext, Page } from '@playwright/test';
import { signIn } from './signIn';
import { expect, test } from './test';

type Shown = { title: string };

// What there is inside a service worker.
declare const registration: { getNotifications(): Promise<Shown[]> };
declare const NotificationEvent: new (type: string, details: { notification: Shown }) => Event;

/** Presses the notification that the browser shows, as the customer would outside the page. */
async function open(context: BrowserContext, title: string) {
  const [worker] = context.serviceWorkers();
  await worker!.evaluate(async (wanted) => {
    const all = await registration.getNotifications();
    const notification = all.find(({ title: shown }) => shown === wanted)!;
    dispatchEvent(new NotificationEvent('notificationclick', { notification }));
  }, title);
}

/** Chromium forgets a notification that is on its way to the screen while somebody asks for the shown ones. */
async function recordShown(page: Page): Promise<() => Promise<string[]>> {
  const shown: string[] = [];
  await page.exposeFunction('tellShown', (title: string) => shown.push(title));
  await page.addInitScript(() => {
    const { prototype } = ServiceWorkerRegistration;
    const show = prototype.showNotification;
    prototype.showNotification = async function (title, options) {
      await show.call(this, title, options);
      Reflect.get(globalThis, 'tellShown')(title);
    };
  });
  return async () => shown;
}

test('a notification opens the screen that it is about', async ({ page, context, control }) => {
  await context.grantPermissions(['notifications']);
  await control({ remoteValues: { notificare: true } });
  const readShown = await recordShown(page);
  await signIn(page);
  await page.evaluate(() => navigator.serviceWorker.ready);

  const send = (title: string, url?: string) =>
    page.request.post('/push/notifications', { data: { title, message: 'Now', url } });
  await expect
    .poll(async () => (await (await send('Your code')).json()).devices)
    .toBeGreaterThan(0);

  await send('Your lists', 'yeltomxs://shopping-lists');
  await expect.poll(readShown).toEqual(expect.arrayContaining(['Your code', 'Your lists']));

  await open(context, 'Your lists');
  await expect(page).toHaveURL(/shopping-lists/);
  await open(context, 'Your code');
  await expect(page).toHaveURL(/notifications/);
});

test('the bell leads to the messages; what was read or thrown away stays so', async ({ page }) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Profiel' }).click();
  const bell = page.getByRole('button', { name: 'Meldingen' });
  await expect(bell).toHaveAccessibleDescription('3');
  await bell.click();
  await expect(page.getByText('3 ongelezen')).toBeVisible();

  const message = page.getByRole('menuitem', { name: 'Vijf tips voor je lijstje' });
  await message.click();
  await expect(page.frameLocator('iframe').getByText('Sneller door de winkel')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('2 ongelezen')).toBeVisible();

  await message.click();
  await page.getByRole('button', { name: 'Verwijderen' }).click();
  await expect(page.getByText('2 ongelezen')).toBeVisible();
  await expect(message).toBeHidden();
  await page.reload();
  await expect(page.getByText('2 ongelezen')).toBeVisible();
  await expect(message).toBeHidden();
});
