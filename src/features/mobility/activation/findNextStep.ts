/** What a step of the set-up has come to, for the screen that just took it. */
export type FinishedStep = {
  isSecuritySetupSuccessful?: boolean;
  isPaymentSetupSuccessful?: boolean;
};

type Situation = {
  /** The account may fuel and charge. */
  isActive: boolean;
  /** The server knows this device as secured. */
  isSecurelyEnrolled: boolean;
  canPay: boolean;
  /** The payment function is active, or on its way. */
  hasPaymentFunction: boolean;
};

/**
 * The first thing that is missing for fuelling and charging. Whoever has just finished a step is told how the
 * activation went; others return to where they came from, also when nothing but time is missing.
 */
export function findNextStep(
  { isActive, isSecurelyEnrolled, canPay, hasPaymentFunction }: Situation,
  { isSecuritySetupSuccessful, isPaymentSetupSuccessful }: FinishedStep = {},
): 'secure' | 'setUpPayment' | 'activateAndTell' | 'activateAndReturn' | 'return' {
  if (!(isSecuritySetupSuccessful ?? isSecurelyEnrolled)) return 'secure';
  if (!hasPaymentFunction) return 'setUpPayment';
  if (canPay && (isSecuritySetupSuccessful || isPaymentSetupSuccessful)) return 'activateAndTell';
  return !isActive && isSecurelyEnrolled && canPay ? 'activateAndReturn' : 'return';
}
