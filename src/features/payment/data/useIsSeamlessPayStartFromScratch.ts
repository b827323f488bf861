import { useIsUserProfileComplete } from '@/features/profile';
import { hasNotActivatedYPF } from '../domain/paymentStatus';
import { usePaymentStatus } from './usePaymentStatus';

/** The customer could pay with Yelto, but has never asked for it. */
export function useIsSeamlessPayStartFromScratch(): boolean {
  const { paymentStatus, isKnown } = usePaymentStatus();
  return useIsUserProfileComplete() && isKnown && hasNotActivatedYPF(paymentStatus);
}
