/** @jest-environment node */
import { ProgressReason } from '@/api/schema/enums';
import { getPaymentBannerProps } from './paymentBanner';
import { DEFAULT_SEAMLESS_PAY_STATUS, type PaymentStatus } from './paymentStatus';

/**
 * The starting point of every case: no payment, nothing in progress and the default mobile status.
 */
const none: PaymentStatus = {
  canPay: false,
  progress: null,
  seamlessPay: DEFAULT_SEAMLESS_PAY_STATUS,
};
/**
 * Replaces `progress` as a whole. The date is null because the banner's texts depend on the
 * reason.
 */
const busyWith = (reason: ProgressReason) => ({ progress: { date: null, reason } });
const mobile = (change: Partial<PaymentStatus['seamlessPay']>) => ({
  seamlessPay: { ...DEFAULT_SEAMLESS_PAY_STATUS, ...change },
});
const phone = { hasSeamlessPayFlag: true };

// Each row gives a name, changes to the status, changes to the other facts and the endings of the
// expected text keys. The two PIN rows differ by the phone flag: with it the reset isn't
// mentioned, and since `canPay` is true there is no action either, which leaves the title alone.
test.each([
  ['nothing yet', {}, {}, ['Title', 'Action']],
  ['active', { canPay: true }, {}, ['Title', 'BodyCopy.Active']],
  [
    'offline',
    { canPay: true },
    { showOffline: true },
    ['NoConnectionTitle', 'BodyCopy.NoConnection'],
  ],
  ['a new PIN', busyWith(ProgressReason.ResettingPin), {}, ['Title', 'BodyCopy.Pending']],
  [
    'a new PIN, by phone',
    { canPay: true, ...busyWith(ProgressReason.ResettingPin) },
    phone,
    ['Title'],
  ],
  [
    'blocked',
    { canPay: true, ...busyWith(ProgressReason.TemporarilyBlocked) },
    phone,
    ['Title', 'BodyCopy.Blocked'],
  ],
  [
    'another device',
    mobile({ canPayWithOtherDeviceOnly: true }),
    phone,
    ['Title', 'BodyCopy.SwitchDevice'],
  ],
  [
    'an upgrade',
    mobile({ canActivate: true }),
    phone,
    ['CTATitle', 'BodyCopy.ActivateSeamlessPay'],
  ],
  [
    'switched off by the app',
    mobile({ canActivate: true }),
    { ...phone, isSeamlessPayDeactivated: true },
    ['ReactivateSeamlessPayTitle', 'BodyCopy.ReactivateSeamlessPay'],
  ],
])('the payment function tells of %s', (_case, status, facts, texts) => {
  // The row's facts are spread last and so override the defaults above them.
  const { titleKey, subtitleKey, actionKey } = getPaymentBannerProps({
    hasSeamlessPayFlag: false,
    hasDigitalReceiptPreferences: false,
    showOffline: false,
    isSeamlessPayDeactivated: false,
    paymentStatus: { ...none, ...status },
    ...facts,
  });
  // Keeps the order title, subtitle, action and drops the absent ones, so a row also fails when an
  // unexpected text appears.
  const shown = [titleKey, subtitleKey, actionKey].filter(Boolean);
  expect(shown).toEqual(texts.map((text) => `Yeltocard.ActivateYeltoPayBanner.${text}`));
});
