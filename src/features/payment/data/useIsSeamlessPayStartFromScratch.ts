import { useIsUserProfileComplete } from '@/features/profile';
import { hasNotActivatedYPF } from '../domain/paymentStatus';
import { usePaymentStatus } from './usePaymentStatus';

/** The customer could pay with Yelto, but has never asked for it. */
export function useIsSeamlessPayStartFromScratch(): boolean {
  const { paymentStatus } = usePaymentStatus();
  return useIsUserProfileComplete() && hasNotActivatedYPF(paymentStatus);
}
