import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getPaymentMandateDetailsDocument } from '../operations';
import { PAYMENTS_YELTO_PAY_KEYS } from './queryKeys';
import { useIsPaymentEnabled } from './useIsPaymentEnabled';

/** The account from which Yelto collects, as far as it may be shown. */
export function usePaymentMandateDetails() {
  const { data } = useCreateQuery({
    document: getPaymentMandateDetailsDocument,
    queryKey: PAYMENTS_YELTO_PAY_KEYS.paymentMandateDetails,
    enabled: useIsPaymentEnabled(),
  });
  return { mandateDetails: data?.paymentStatus?.mandateDetails ?? undefined };
}
