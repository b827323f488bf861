import { signIn } from './signIn';
import { expect, test } from './test';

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
