import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getPaymentMandateBalanceDocument } from '../operations';
import { PAYMENT_MANDATE_BALANCE_KEYS } from './queryKeys';
import { usePaymentStatus } from './usePaymentStatus';

/** What the customer can still pay this week with this phone. Nothing where there is no limit. */
export function usePaymentLimit() {
  const hasLimit = useFeatureFlag('payLimit');
  const { paymentStatus } = usePaymentStatus();
  const isNeeded = hasLimit && paymentStatus.seamlessPay.canPay;
  const { data } = useCreateQuery({
    document: getPaymentMandateBalanceDocument,
    queryKey: PAYMENT_MANDATE_BALANCE_KEYS.paymentMandateBalance,
    enabled: isNeeded,
  });
  // Once another phone pays, or none any more, the last answer would grow old here.
  return { paymentLimit: isNeeded ? data?.paymentMandateBalance : undefined };
}
