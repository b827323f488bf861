import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { untilLost } from './untilLost';
import { signIn } from './signIn';
import { expect, test } from './test';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 50.72713, longitude: 4.21738 } });

/** Fuelling as it is without the map. */
const PUMPS_ONLY = {
  fueling: true,
  paymentYPF: true,
  fuellingV1: false,
  mobileCharging: false,
  mobileSessionCharging: false,
  mobilityOnboarding: false,
  mobilityTransactionsHistory: false,
};

async function secureDevice(page: Page) {
  await page.getByRole('button', { name: 'Beveiliging toestel' }).click();
  await page.getByRole('button', { name: 'Verificatiecode aanvragen' }).click();
  const readCode = async (): Promise<string | undefined> =>
    (await (await page.request.get('/control/messages')).json()).at(-1)?.code;
  await expect.poll(readCode).toBeTruthy();
  await page.getByRole('textbox').pressSequentially((await readCode())!);
  await expect(page.getByText('Je toestel is beveiligd')).toBeVisible();
  await page.getByRole('button', { name: 'Terug' }).click();
}

test('a customer closes the app before the pump has answered, and finds the fuelling again', async ({
  page,
  control,
}) => {
  await control({ remoteValues: PUMPS_ONLY });
  await signIn(page);
  const openFuelling = async () => {
    await page.getByRole('link', { name: 'Profiel' }).click();
    await page.getByRole('button', { name: 'Tanken' }).click();
  };
  await openFuelling();
  await expect(page.getByRole('button', { name: 'Tanken activeren' })).toBeVisible();
  await expectAccessible(page);
  await secureDevice(page);

  await page.getByRole('button', { name: 'Nu tanken' }).click();
  await page.getByRole('button', { name: '2', exact: true }).click();
  await expectAccessible(page);
  // The pump waits for as long as this journey takes.
  const noAnswer = {
    startFuelTransaction: { kind: 'lost' },
    getTransactionStatus: { kind: 'drop' },
  };
  await control({ stopClock: true, faults: noAnswer });
  const answerIsLost = untilLost(page, 'startFuelTransaction');
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await answerIsLost;
  await page.goto('/');
  await control({ faults: null });

  await openFuelling();
  await expect(page.getByText('Je kan nu tanken aan pomp 2')).toBeVisible();
  await control({ time: new Date(Date.now() + 60_000).toISOString() });
  await expect(page.getByText('Tankbeurt beëindigd')).toBeVisible();
  await expect(page.getByText('€ 71,78')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Klaar' }).click();
  await expect(page.getByRole('button', { name: 'Petrava 24' }).first()).toContainText('€ 71,78');
  await expectAccessible(page);

  const starts = await page.request.get('/control/requests?operation=startFuelTransaction');
  expect(await starts.json()).toHaveLength(1);

  // The next time the page is reloaded, and only then the station releases the pump.
  await page.getByRole('button', { name: 'Nu tanken' }).click();
  await page.getByRole('button', { name: '1', exact: true }).click();
  await control({ faults: { startFuelTransaction: { kind: 'drop' } } });
  const lineDrops = untilLost(page, 'startFuelTransaction');
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  const start = await lineDrops;
  await page.reload();
  await expect(page.getByText('Kies een pomp')).toBeVisible();
  await control({ faults: null });
  await page.request.fetch(start);
  await expect(page.getByText('Je kan nu tanken aan pomp 1')).toBeVisible();
});
