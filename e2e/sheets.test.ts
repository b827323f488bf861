import type { Page } from '@playwright/test';
import { expect, test } from './test';
import { untilDrawn } from './untilDrawn';

/** A finger that moves a long step with every picture. */
async function flick(page: Page, x: number, from: number, steps: number) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...y: number[]) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y.map((place) => ({ x, y: place })),
    });
  await touch('touchStart', from);
  for (let step = 1; step <= Math.abs(steps); step++) {
    await touch('touchMove', from + 24 * step * Math.sign(steps));
    await untilDrawn(page);
  }
  await touch('touchEnd');
}

test('a sheet follows a quick finger up and down', async ({ page }) => {
  await page.goto('/?gallery=sheets');
  const opener = page.getByRole('button', { name: 'Open over the map' });
  await opener.click();
  const sheet = page.getByRole('dialog');
  await sheet.scrollIntoViewIfNeeded();
  const lastRow = sheet.getByText('Store 4');
  const firstRow = sheet.getByText('Store 1');
  await expect(firstRow).toBeInViewport();
  await expect(lastRow).not.toBeInViewport();

  const getHandle = async () => ((await firstRow.boundingBox())?.y ?? 0) - 28;
  const low = await getHandle();
  await flick(page, 195, low, -7);
  await expect(lastRow).toBeInViewport();

  const high = await getHandle();
  await flick(page, 195, high, 14);
  await expect(sheet).toHaveCount(0);
});

test('a sheet asked for in the moment in which another one has closed can be seen', async ({
  page,
}) => {
  // Such moments come when the app is busy: tasks that have waited too long run before anything is drawn.
  await page.addInitScript(() => {
    window.requestIdleCallback = (task) => {
      queueMicrotask(() => task({ didTimeout: true, timeRemaining: () => 0 }));
      return 0;
    };
  });
  await page.goto('/?gallery=sheets');
  await page.getByRole('button', { name: 'Open two in a row' }).click();
  await page.getByRole('menuitem', { name: 'Go to the second sheet' }).click();
  const second = page.getByText('The second sheet', { exact: true });
  await expect(second).toBeInViewport({ ratio: 1 });
});

test('the app can be pressed as soon as a sheet has slid out, however busy it is', async ({
  page,
}) => {
  // What React draws on its own account waits its turn in a message.
  await page.addInitScript(() => {
    const send = MessagePort.prototype.postMessage as (this: MessagePort, data: unknown) => void;
    MessagePort.prototype.postMessage = function (data: unknown) {
      setTimeout(() => send.call(this, data), 'isBusy' in window ? 1_500 : 0);
    };
  });
  await page.goto('/?gallery=sheets');
  const opener = page.getByRole('button', { name: 'Open a high sheet' });
  const place = (await opener.boundingBox())!;
  await page.getByRole('button', { name: 'Open a menu' }).click();
  const row = page.getByRole('menuitem', { name: 'Rename list' });
  await expect(row).toBeInViewport({ ratio: 1 });
  await page.evaluate(() => Object.assign(window, { isBusy: true }));
  await row.click();
  // The row is out of sight before the sheet is: that one has slid out once nothing is dimmed any more.
  await page.waitForFunction(() => {
    const overlay = document.querySelector('[data-testid="bottomSheetOverlay"]')?.parentElement;
    return !overlay || getComputedStyle(overlay).opacity === '0';
  });
  await page.mouse.click(place.x + 50, place.y + 10);
  await expect(page.getByText('Store 1', { exact: true })).toBeVisible();
});
