import { getFeatureFlag } from '@/app/configuration/featureFlags';
import { useEmailStatus, useIsUserProfileComplete } from '@/features/profile';

/** The payment function is for customers who owe us nothing: neither data nor a confirmed address. */
export function useIsPaymentEnabled(): boolean {
  const isProfileComplete = useIsUserProfileComplete();
  const { isVerificationPending } = useEmailStatus({ withUserFeedback: false });
  return getFeatureFlag('paymentYPF') && isProfileComplete && !isVerificationPending;
}
