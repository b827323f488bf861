import { allOf, type Answer } from '@/app/cache/answer';
import { getFeatureFlag } from '@/app/configuration/featureFlags';
import { useEmailStatus, useIsUserProfileComplete } from '@/features/profile';

/** The payment function is for customers who owe us nothing: neither data nor a confirmed address. */
export function useIsPaymentEnabled(): Answer<boolean> {
  const isProfileComplete = useIsUserProfileComplete();
  const { isVerificationPending } = useEmailStatus({ withUserFeedback: false });
  return allOf(getFeatureFlag('paymentYPF'), isProfileComplete, !isVerificationPending);
}
