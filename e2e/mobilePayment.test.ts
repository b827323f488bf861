import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { lookRound } from './lookRound';
import { signIn } from './signIn';
import { expect, test } from './test';

/** From the banner below the code to the end of what is told about paying with the phone. */
async function discoverPayment(page: Page, banner: RegExp) {
  await page.getByRole('button', { name: banner }).click();
  await page.getByRole('button', { name: 'Mobiel betalen ontdekken' }).click();
  await lookRound(page, 'Mobiel betalen activeren');
}

/** Asks for the code that makes the phone the customer's own, and types it. */
async function typeMailedCode(page: Page, email: string) {
  await page.getByRole('button', { name: 'Verificatiecode aanvragen' }).click();
  const readCode = async (): Promise<string | undefined> => {
    const messages = await (await page.request.get('/control/messages')).json();
    return messages.find((each: { to: string; code?: string }) => each.to === email && each.code)
      ?.code;
  };
  await expect.poll(readCode).toBeTruthy();
  await page.getByRole('textbox').pressSequentially((await readCode())!);
}

/** Leaves the question about messages for later. */
async function secureDevice(page: Page, email: string) {
  await typeMailedCode(page, email);
  await page.getByRole('button', { name: 'Ik doe dit later' }).click();
}

test('a phone that has lost its keys can pay no longer, and says so once', async ({
  page,
  control,
}) => {
  const seamlessPay = {
    canPay: true,
    canActivate: false,
    canPayWithOtherDeviceOnly: false,
    isSeamlessPayUser: true,
    isDeviceRegistered: true,
  };
  const paymentStatus = { canPay: true, progress: null, seamlessPay };
  await control({
    remoteValues: { seamlessPay: true },
    faults: { getPaymentStatus: { kind: 'answer', data: { paymentStatus } } },
  });
  await signIn(page);

  const alert = page.getByRole('dialog', { name: 'Stel Mobiel betalen via Yelto opnieuw in' });
  await alert.getByRole('button', { name: 'Opnieuw instellen' }).click();
  await expect(page).toHaveURL(/mobile-payment/);
  await expect(alert).toBeHidden();

  const answer = await page.request.get('/control/requests?operation=revokeSeamlessPayActivation');
  expect(await answer.json()).toHaveLength(1);
});

test('a new customer sets up mobile payment, pays what one till asks for, and refuses the next', async ({
  page,
  control,
}) => {
  await signIn(page, 'new');
  await page.getByRole('button', { name: 'Yelto QR-code' }).click();
  await discoverPayment(page, /^Betalen via Yelto/);
  await page.getByRole('button', { name: 'Betaalfunctie aanvragen' }).click();
  await secureDevice(page, 'milan.goossens@example.com');

  await page.getByRole('checkbox').click();
  // The second press would ask for a mandate that takes the place of the first.
  await page.getByRole('button', { name: 'Bevestigen' }).dblclick();
  await page.getByRole('button', { name: 'Sign', exact: true }).click();
  const mandates = await page.request.get(
    '/control/requests?operation=createPaymentMandateWithoutIban',
  );
  expect(await mandates.json()).toHaveLength(1);
  const linked = page.getByRole('dialog', { name: /aan je bankrekening gekoppeld$/ });
  await linked.getByRole('button', { name: 'Verder' }).click();
  await expect(page.getByText('BE71 **** **** 6769')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Terug' }).click();
  await page.getByRole('button', { name: 'Yelto QR-code' }).click();
  const askFor = (amount: number) =>
    page.request.post('/control/payment-requests', {
      data: { email: 'milan.goossens@example.com', amount },
    });

  await askFor(12.5);
  const request = page.getByRole('dialog', { name: 'Betaalverzoek' });
  await expect(request.getByText('€ 12,50')).toBeVisible();
  await control({ stopClock: true });
  await request.getByRole('button', { name: 'Bevestigen' }).click();
  await expect(page.getByText('Je betaling wordt verwerkt')).toBeVisible();
  await control({ stopClock: false });
  const success = page.getByRole('dialog', { name: 'Betaling gelukt' });
  await success.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('€ 487,50')).toBeVisible();

  await askFor(99);
  await expect(request.getByText('€ 99,00')).toBeVisible();
  await request.getByRole('button', { name: 'Weigeren' }).click();
  await page.getByRole('button', { name: 'Terug naar verzoek' }).click();
  await request.getByRole('button', { name: 'Weigeren' }).click();
  await page.getByRole('button', { name: 'Verzoek weigeren' }).click();
  await expect
    .poll(async () => {
      const sent = await page.request.get(
        '/control/requests?operation=rejectSeamlessPayTransaction',
      );
      return (await sent.json()).length;
    })
    .toBe(1);
  await expect(page.getByRole('dialog')).toBeHidden();

  await askFor(20);
  await expect(request.getByText('€ 20,00')).toBeVisible();
  await request.getByRole('button', { name: 'Bevestigen' }).click();
  await success.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('€ 467,50')).toBeVisible();
  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Betalen via Yelto' }).click();
  const payments = page.getByRole('group', { name: 'Harvel Gent' });
  await expect(payments).toHaveCount(2);
  await expect(payments.first()).toContainText('€ 20,00');
});

test('where tills don’t know the phone, the payment function is set up all the same', async ({
  page,
  control,
}) => {
  await control({ remoteValues: { seamlessPay: false, paymentActivationAcceleration: false } });
  await signIn(page, 'new');
  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Betalen via Yelto' }).click();
  await page.getByRole('button', { name: 'Betaalfunctie aanvragen' }).click();
  await typeMailedCode(page, 'milan.goossens@example.com');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await page.getByRole('textbox', { name: 'IBAN-code' }).fill('71096123456769');
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await page.getByRole('button', { name: 'Sign', exact: true }).click();
  await page.getByRole('button', { name: 'Klaar' }).click();
  await expect(page.getByText('BE71 **** **** 6769')).toBeVisible();
});

test('a payment comes to its end once the connection is back', async ({ page, context }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Yelto QR-code' }).click();
  await discoverPayment(page, /^Nog sneller betalen/);
  await secureDevice(page, 'emma.verlinden@example.com');
  await expect(page.getByText('BE68 **** **** 7034')).toBeVisible();
  await page.getByRole('button', { name: 'Terug' }).click();
  await page.request.post('/control/payment-requests', { data: { amount: 12.5 } });

  // Lost on its way back: the phone can't know that the payment got through.
  await page.route('**/graphql*', async (route) => {
    if (!route.request().postData()?.includes('authorizeSeamlessPay')) return route.fallback();
    await route.fetch();
    await context.setOffline(true);
    await route.abort();
  });
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await expect(page.getByText('Geen verbinding')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await context.setOffline(false);
  await expect(page.getByRole('dialog', { name: 'Betaling gelukt' })).toBeVisible();
  const sent = await page.request.get(
    '/control/requests?operation=authorizeSeamlessPayTransaction',
  );
  expect(await sent.json()).toHaveLength(1);
});

test('who closes the app between a press and its answer sees on return what has become of the payment', async ({
  page,
  control,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Yelto QR-code' }).click();
  await discoverPayment(page, /^Nog sneller betalen/);
  await secureDevice(page, 'emma.verlinden@example.com');
  await expect(page.getByText('BE68 **** **** 7034')).toBeVisible();
  await page.getByRole('button', { name: 'Terug' }).click();
  await page.request.post('/control/payment-requests', { data: { amount: 12.5 } });

  await control({ stopClock: true });
  let hasArrived = false;
  await page.route('**/graphql*', async (route) => {
    if (!route.request().postData()?.includes('authorizeSeamlessPay')) return route.fallback();
    await route.fetch();
    // The answer never comes.
    hasArrived = true;
  });
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await expect.poll(() => hasArrived).toBe(true);
  await page.reload();
  await expect(page.getByText('Je betaling wordt verwerkt')).toBeVisible();
  await control({ stopClock: false });
  await expect(page.getByRole('dialog', { name: 'Betaling gelukt' })).toBeVisible();
});
