import type { BrowserContext } from '@playwright/test';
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
    const find = async () =>
      (await registration.getNotifications()).find(({ title: shown }) => shown === wanted);
    let notification = await find();
    while (!notification) {
      await new Promise((resolve) => setTimeout(resolve, 50));
      notification = await find();
    }
    dispatchEvent(new NotificationEvent('notificationclick', { notification }));
  }, title);
}

test('a notification opens the screen that it is about', async ({ page, context, control }) => {
  await context.grantPermissions(['notifications']);
  await control({ remoteValues: { notificare: true } });
  await signIn(page);
  await page.evaluate(() => navigator.serviceWorker.ready);

  const send = (title: string, url?: string) =>
    page.request.post('/push/notifications', { data: { title, message: 'Now', url } });
  await expect
    .poll(async () => (await (await send('Your code')).json()).devices)
    .toBeGreaterThan(0);

  await send('Your lists', 'yeltomxs://shopping-lists');
  await open(context, 'Your lists');
  await expect(page).toHaveURL(/shopping-lists/);
  await open(context, 'Your code');
  await expect(page).toHaveURL(/notifications/);
});
