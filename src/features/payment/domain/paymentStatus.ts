import type { GetPaymentStatusQuery } from '@/api/schema';
import { ProgressReason } from '@/api/schema/enums';

export type PaymentStatus = NonNullable<GetPaymentStatusQuery['paymentStatus']>;

/** What mobile payment looks like where it isn't offered. */
export const DEFAULT_SEAMLESS_PAY_STATUS: PaymentStatus['seamlessPay'] = {
  canPay: false,
  canActivate: false,
  canPayWithOtherDeviceOnly: false,
  isSeamlessPayUser: false,
  isDeviceRegistered: false,
};

const isBusyWith =
  (reason: ProgressReason) =>
  ({ progress }: PaymentStatus): boolean =>
    progress?.reason === reason;

export const isActivating = isBusyWith(ProgressReason.Activating);
export const isChangingIban = isBusyWith(ProgressReason.ChangingIban);
export const isDeactivating = isBusyWith(ProgressReason.Deactivating);
export const isResettingPin = isBusyWith(ProgressReason.ResettingPin);
export const isTemporarilyBlocked = isBusyWith(ProgressReason.TemporarilyBlocked);

/** The payment function is active, or something is happening to it. */
export const hasEverRequestedYPF = ({ canPay, progress }: PaymentStatus): boolean =>
  canPay || Boolean(progress);

/** Neither active nor on its way. */
export const hasNotActivatedYPF = (status: PaymentStatus): boolean => !hasEverRequestedYPF(status);
