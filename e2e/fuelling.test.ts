/*
 * Plays one visit to a pump in the browser: securing the phone, a refusal for being too far away,
 * fuelling, and the final amount. The test moves both the phone's position and the back end's
 * clock, so the outcome depends on neither the place nor the speed of the run. The session has to
 * outlive a reload of the app halfway.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { signIn } from './signIn';
import { expect, test } from './test';

const PUMP = { latitude: 50.84982, longitude: 4.35285 };
/**
 * About six and a half kilometres from the pump, too far to activate it.
 */
const KILOMETRES_AWAY = { latitude: 50.9, longitude: 4.4 };

test.use({ permissions: ['geolocation'], geolocation: PUMP });

/** From the first screen of fuelling and charging to the map. */
async function secureDevice(page: Page) {
  await page.getByRole('button', { name: 'Activeer tanken en laden' }).click();
  await page.getByRole('button', { name: 'Verificatiecode aanvragen' }).click();
  // Gives undefined as long as no message has been sent, which keeps the poll below waiting.
  const readCode = async (): Promise<string | undefined> =>
    (await (await page.request.get('/control/messages')).json()).at(-1)?.code;
  await expect.poll(readCode).toBeTruthy();
  await page.getByRole('textbox').pressSequentially((await readCode())!);
  await page.getByRole('button', { name: 'Naar Tanken en laden' }).click();
}

test('a customer secures the phone at the pump, fuels, closes the app meanwhile and reads what it came to', async ({
  page,
  control,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Petrava 24' }).click();
  await secureDevice(page);

  const map = page.getByRole('application', { name: 'Kaart' });
  // The map shows two places close together as one button; pressing it brings out the pump itself.
  await map.getByRole('button', { name: '2 plaatsen' }).press('Enter');
  await map.getByRole('button', { name: 'petrava 24 zavelplein' }).press('Enter');
  await expectAccessible(page);
  // How far the tank is doesn't depend on how long this journey takes.
  const secondsAfterStart = async (seconds: number) =>
    control({ time: new Date(start + seconds * 1_000).toISOString() });
  // The helper above reads this when it is called, so it may be declared after it. Times count
  // from here and not from the previous step: 15 and then 60 means 45 seconds more.
  const start = Date.now();
  await control({ stopClock: true });
  await page.getByRole('button', { name: 'Start met tanken' }).click();
  await page.getByRole('button', { name: '1', exact: true }).click();
  // The position changes after the pump is chosen, so the refusal comes at the confirmation.
  await page.context().setGeolocation(KILOMETRES_AWAY);
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await expect(page.getByText('begeef je naar een Petrava 24-tankstation')).toBeVisible();
  // Back at the pump, the customer can go on from the refusal but has to confirm again.
  await page.context().setGeolocation(PUMP);
  await page.getByRole('button', { name: 'Opnieuw proberen' }).click();
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await expect(page.getByText('Pomp geactiveerd')).toBeVisible();

  await secondsAfterStart(15);
  // Loading the app anew drops what the page knew, so the running session has to be found again by
  // way of the profile.
  await page.goto('/');
  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Tanken en laden' }).click();
  await page.getByRole('button', { name: 'Start met tanken of laden' }).click();
  const session = page.getByRole('button', { name: 'Aan het tanken...' });
  await expect(session).toBeVisible();
  await expectAccessible(page);
  await session.click();
  // The session ends while its screen is open, and the app has to notice without a reload.
  await secondsAfterStart(60);
  await expect(page.getByText('Tankbeurt beëindigd')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Klaar' }).click();
  // The list that was open meanwhile has it already.
  await expect(page.getByText('€ 71,78', { exact: true })).toBeVisible();
});
