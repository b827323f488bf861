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
  /** Null: no account is linked. Nothing until that is known. */
  const maskedIban = data && (data.paymentStatus?.mandateDetails?.maskedIban ?? null);
  return { maskedIban };
}
