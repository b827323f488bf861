import { isYes } from '@/app/cache/answer';
import { useIsUserProfileComplete } from '@/features/profile';
import { hasNotActivatedYPF } from '../domain/paymentStatus';
import { usePaymentStatus } from './usePaymentStatus';

/** The customer could pay with Yelto, but has never asked for it. */
export function useIsSeamlessPayStartFromScratch(): boolean {
  const { paymentStatus, isKnown } = usePaymentStatus();
  return isYes(useIsUserProfileComplete()) && isKnown && hasNotActivatedYPF(paymentStatus);
}
