import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { BrowserContext, Page } from '@playwright/test';
import { signIn } from './signIn';
import { expect, test } from './test';
import { untilKept } from './untilKept';

const connectTo = (page: Page, localBackend: string) =>
  page.addInitScript((address) => {
    Reflect.set(globalThis, '__YELTO_BUILD__', { localBackend: address });
  }, localBackend);

/** From now on the server has another release. */
async function release(context: BrowserContext) {
  await context.route('**/web/index-new-*.js', async (route) => {
    const url = route.request().url().replace('index-new-', 'index-');
    await route.fulfill({ response: await route.fetch({ url }) });
  });
  await context.route('/', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('/web/index-', '/web/index-new-');
    await route.fulfill({ response, body });
  });
}

const welcome = (page: Page) => page.getByRole('heading', { name: 'Welkom bij Yelto' });

test('the app opens while nothing of the back end answers, or answers ever', async ({ page }) => {
  await connectTo(page, 'http://127.0.0.1:9');
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();

  const silent = createServer(() => {}).listen(0, '127.0.0.1');
  await new Promise((resolve) => silent.once('listening', resolve));
  await connectTo(page, `http://127.0.0.1:${(silent.address() as AddressInfo).port}`);
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await expect(welcome(page)).toBeVisible();
  silent.closeAllConnections();
  silent.close();
});

test('a customer signs in, stays signed in, and begins afresh when the stored state is torn', async ({
  page,
}) => {
  await signIn(page);
  await page.reload();
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();

  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{{{');
  });
  await page.reload();
  await expect(welcome(page)).toBeVisible();
});

test('maintenance closes the app, and its end opens it again without a restart', async ({
  page,
  control,
}) => {
  await signIn(page);
  await control({ remoteValues: { maintenanceMode: true } });
  await expect(page.getByText('Yelto is momenteel niet beschikbaar')).toBeVisible();
  await control({ remoteValues: { maintenanceMode: false } });
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();
});

test('who is told of a new version is still asked about cookies, and told once', async ({
  page,
  control,
}) => {
  const refuse = page.getByRole('button', { name: 'Alle cookies weigeren' });
  const skip = page.getByRole('button', { name: 'Deze update overslaan' });
  await page.goto('/');
  await expect(refuse).toBeVisible();
  await control({ remoteValues: { reqSupportedVersion: '99.0.0' } });
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain('99.0.0');
  await page.reload();
  await skip.click();
  await refuse.click();
  await page.reload();
  await expect(welcome(page)).toBeVisible();
  await expect(skip).toBeHidden();
});

test('without a network the app opens as it did before', async ({ page, context }) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Winkelen' }).click();
  await expect(page.getByRole('heading', { name: 'Winkelen' })).toBeVisible();
  // The first visit has to be enough.
  await untilKept(page);
  await context.setOffline(true);
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Winkelen' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();
});

test('where the browser has no room left, the app opens all the same', async ({
  page,
  context,
  baseURL,
}) => {
  const devTools = await context.newCDPSession(page);
  await devTools.send('Storage.overrideQuotaForOrigin', { origin: baseURL!, quotaSize: 1 });
  await page.goto('/');
  const isKeeping = () => page.evaluate(() => Boolean(navigator.serviceWorker.controller));
  await expect.poll(isKeeping).toBe(true);
  await page.reload();
  await expect(welcome(page)).toBeVisible();
});

/** A real server, of which a release can come later: what the browser itself asks for passes by the routes of a test. */
async function serve(baseURL: string) {
  let release: Promise<void> | undefined;
  const server = createServer(async ({ url = '/' }, response) => {
    const file = await fetch(baseURL + url.replace('index-new-', 'index-'));
    response.writeHead(file.status, { 'content-type': file.headers.get('content-type') ?? '' });
    if (!release || url !== '/') return response.end(await file.bytes());
    await release;
    response.end((await file.text()).replace('/web/index-', '/web/index-new-'));
  }).listen(0, '127.0.0.1');
  await new Promise((resolve) => server.once('listening', resolve));
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}/`,
    /** From now on there is another one, whose page comes with this answer. */
    release(answer = Promise.resolve()) {
      release = answer;
    },
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}

const findNewScript = (page: Page) => page.locator('script[src*="index-new-"]');

test('a release that comes too late for this start is there for the next, without a network too', async ({
  page,
  context,
  baseURL,
}) => {
  const server = await serve(baseURL!);
  await connectTo(page, baseURL!);
  await page.goto(server.address);
  await expect(welcome(page)).toBeVisible();
  await untilKept(page);
  let answer!: () => void;
  server.release(new Promise<void>((resolve) => (answer = resolve)));
  // As after a while without the app. The browser then asks for the page before the worker does, and drops that request
  // once the worker has answered.
  const devTools = await context.newCDPSession(page);
  await devTools.send('ServiceWorker.enable');
  await devTools.send('ServiceWorker.stopAllWorkers');
  await page.goto(server.address);
  await expect(welcome(page)).toBeVisible();
  await expect(findNewScript(page)).not.toBeAttached();
  answer();
  const readKept = () => page.evaluate(async () => (await caches.match('/'))?.text());
  await expect.poll(readKept).toContain('index-new-');
  await context.setOffline(true);
  await page.reload();
  await expect(findNewScript(page)).toBeAttached();
  await expect(page.getByRole('heading').first()).toBeVisible();
  server.close();
});

test('with a release come all screens that were used before, since there may soon be no network', async ({
  page,
  baseURL,
}) => {
  const server = await serve(baseURL!);
  await connectTo(page, baseURL!);
  await page.goto(server.address);
  await page.getByRole('button', { name: 'Alle cookies weigeren' }).click();
  await page.getByRole('button', { name: 'Hulp nodig?' }).click();
  await untilKept(page, 'CustomerServiceScreen');

  server.release();
  // On a busy machine it comes too late for the first start.
  await expect(async () => {
    await page.goto(server.address);
    expect(await findNewScript(page).count()).toBe(1);
  }).toPass();
  const readKept = () =>
    page.evaluate(async () =>
      (await (await caches.open('app')).keys()).map(({ url }) => url).join(' '),
    );
  await expect.poll(readKept).toContain('CustomerServiceScreen');
  server.close();
});

test.describe('while a release comes', () => {
  // It would answer in place of the server.
  test.use({ serviceWorkers: 'block' });

  test('a screen that it has replaced comes with the new page, which is loaded once', async ({
    page,
    context,
  }) => {
    await signIn(page);
    await page.getByRole('link', { name: 'Profiel' }).click();
    await page.getByRole('button', { name: 'Instellingen' }).click();

    await page.route('**/OpenSourceLicensesScreen-*.js', (route) => route.fulfill({ status: 404 }));
    await release(context);
    let loads = 0;
    page.on('load', () => (loads += 1));
    await page.getByRole('button', { name: 'Opensourcelicenties' }).click();
    await expect(page.getByText('Er liep iets fout')).toBeVisible();
    await expect.poll(() => loads).toBe(1);

    await page.unroute('**/OpenSourceLicensesScreen-*.js');
    await page.getByRole('button', { name: 'Opnieuw proberen' }).click();
    await expect(page.getByRole('link', { name: '@expo/metro-runtime' })).toBeVisible();
  });
});
