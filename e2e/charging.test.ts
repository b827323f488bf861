/*
 * Plays one charging session in the browser, from securing the phone to the final summary, and
 * steers the back end's clock and faults through control. The answer to the start gets lost and
 * stopping takes several attempts, so the app has to recover both times. Each step builds on the
 * state the one before has left.
 */
import { expectAccessible } from './expectAccessible';
import { untilLost } from './untilLost';
import { signIn } from './signIn';
import { expect, test } from './test';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 50.85457, longitude: 4.34631 } });

test('a customer closes the app before the plug has answered, finds the charging again, and stops a plug that holds on', async ({
  page,
  control,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Petrava 24' }).click();
  await page.getByRole('button', { name: 'Activeer tanken en laden' }).click();
  await page.getByRole('button', { name: 'Verificatiecode aanvragen' }).click();
  // Takes the newest message; while there is none the result is undefined, and the poll below goes
  // on.
  const readCode = async (): Promise<string | undefined> =>
    (await (await page.request.get('/control/messages')).json()).at(-1)?.code;
  await expect.poll(readCode).toBeTruthy();
  await page.getByRole('textbox').pressSequentially((await readCode())!);
  await page.getByRole('button', { name: 'Naar Tanken en laden' }).click();

  await page.getByRole('button', { name: 'Laden', exact: true }).click();
  const map = page.getByRole('application', { name: 'Kaart' });
  await map.getByRole('button', { name: 'petrava laden' }).first().press('Enter');
  await page.getByRole('button', { name: 'Laadbeurt starten' }).click();
  await page.getByRole('button', { name: '6', exact: true }).click();
  // With the clock stopped, the length of the session depends on the time set below and not on the
  // speed of the test.
  await control({ stopClock: true, faults: { startChargingTransaction: { kind: 'lost' } } });
  // Watching begins before the press, so that the loss can't slip by unnoticed.
  const answerIsLost = untilLost(page, 'startChargingTransaction');
  await page.getByRole('button', { name: 'Laadbeurt starten' }).click();
  // Leaving the page earlier could cut off the request before the back end has it.
  await answerIsLost;
  await page.goto('/');
  // Otherwise the second start would be lost as well.
  await control({ faults: null });

  await page.getByRole('button', { name: 'Petrava 24' }).click();
  await page.getByRole('button', { name: 'Is laadpunt 6 geactiveerd?' }).click();
  await page.getByRole('button', { name: 'Laadbeurt starten' }).click();
  await expect(page.getByRole('heading', { name: 'Laadpunt geactiveerd' })).toBeVisible();
  await expectAccessible(page);

  // Moves the back end ten minutes ahead, 600,000 milliseconds, so that there is a session to
  // stop.
  await control({ time: new Date(Date.now() + 600_000).toISOString() });
  await page.getByRole('button', { name: 'Terug naar kaart' }).click();
  await page.getByRole('button', { name: /^Aan het laden/ }).click();
  await page.getByRole('button', { name: 'Laadbeurt stoppen' }).click();
  const countStops = async () =>
    (await (await page.request.get('/control/requests?operation=stopChargingTransaction')).json())
      .length;
  for (const refused of [1, 2]) {
    // Waits until this attempt has arrived before pressing again: one request in the first round,
    // two in the second. The retry after that brings the session to its end.
    await expect.poll(countStops).toBe(refused);
    await page.getByRole('button', { name: 'Opnieuw proberen' }).click();
  }
  await expect(page.getByRole('heading', { name: 'Laadbeurt beëindigd' })).toBeVisible();
  await expectAccessible(page);
  // The summary has to survive a reload and stays until the customer closes it.
  await page.reload();
  await expect(page.getByText('Jouw laadbeurt')).toBeVisible();
  await page.getByRole('button', { name: 'Klaar' }).click();
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible();
});
