import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { leaveFor } from './leaveFor';
import { readCode } from './readCode';
import { signIn } from './signIn';
import { expect, test } from './test';
import { untilDrawn } from './untilDrawn';
import { untilKept } from './untilKept';

const CARD = {
  qrCodeNumber: '250012345678',
  qrCodeUrl: 'https://card.yelto.test/yelto/qr/961125001234567800000042',
  isBlocked: false,
  validUntil: null,
  createdAt: null,
  updatedAt: null,
};

const openCode = (page: Page) => page.getByRole('button', { name: 'Yelto QR-code' }).click();
const expectCode = (page: Page, text: string) => expect.poll(() => readCode(page)).toBe(text);

const comeBackAt = (page: Page, time: string) =>
  leaveFor(page, () => page.clock.setFixedTime(time));

test('a till reads the card, the phone and the time, which stands still for a quarter of an hour', async ({
  page,
  control,
}) => {
  await control({
    remoteValues: { seamlessPay: true, newQREnabled: true },
    faults: { getQRCodeData: { kind: 'answer', data: { qrCode: CARD } } },
  });
  const authorization = page
    .context()
    .waitForEvent('request', (request) => request.url().includes('my_appinstanceid='));
  await signIn(page);
  const { searchParams } = new URL((await authorization).url());
  const phone = searchParams.get('my_appinstanceid')!.replaceAll('-', '');
  const textAt = (seconds: number) => `${CARD.qrCodeUrl}"9742${phone}"9740${seconds}0000"97410`;

  await page.clock.setFixedTime('2026-03-02T10:15:30.900Z');
  await openCode(page);
  await expectCode(page, textAt(1772446530));
  await expect(page.getByText(CARD.qrCodeNumber)).toBeVisible();
  await comeBackAt(page, '2026-03-02T10:30:29.900Z');
  await untilDrawn(page);
  await expectCode(page, textAt(1772446530));
  await comeBackAt(page, '2026-03-02T10:30:30.900Z');
  await expectCode(page, textAt(1772447430));
});

test('the code shows at once without a network, and while the app is closed', async ({
  page,
  context,
  control,
}) => {
  await signIn(page);
  await openCode(page);
  await expect.poll(() => readCode(page)).toContain(CARD.qrCodeNumber);
  const code = (await readCode(page))!;
  await expectAccessible(page);
  await untilKept(page);
  await page.getByRole('button', { name: 'Terug' }).click();
  await context.setOffline(true);
  await page.reload();
  await openCode(page);
  await expectCode(page, code);

  await context.setOffline(false);
  await control({ remoteValues: { maintenanceMode: true } });
  await expect(page.getByText('Yelto is momenteel niet beschikbaar')).toBeVisible();
  await expectCode(page, code);
  await expectAccessible(page);
  // On the smallest phones it lies further down.
  await page.setViewportSize({ width: 320, height: 400 });
  await page.mouse.move(160, 200);
  await page.mouse.wheel(0, 2000);
  await expectCode(page, code);
  await page.setViewportSize({ width: 390, height: 844 });

  await control({ remoteValues: { maintenanceMode: false, minSupportedVersion: '99.0.0' } });
  await expect(page.getByRole('heading', { name: 'Tijd voor een update' })).toBeFocused();
  await expectCode(page, code);
});

test('who has no usable code is led to somebody who can help, and has it as soon as that is done', async ({
  page,
  control,
}) => {
  await signIn(page, 'blockedCode');
  await openCode(page);
  await expect(page.getByText('Je QR-code is tijdelijk niet beschikbaar')).toBeVisible();
  await page.getByRole('button', { name: 'Contacteer de klantendienst' }).click();
  await expect(page.getByRole('heading', { name: 'Contacteer ons' })).toBeVisible();

  await control({ faults: { getQRCodeData: { kind: 'answer', data: { qrCode: CARD } } } });
  await page.clock.setFixedTime(Date.now() + 2 * 60_000);
  await page.getByRole('link', { name: 'Home' }).click();
  await openCode(page);
  await expectCode(page, CARD.qrCodeUrl);
});
