import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getPaymentMandateBalanceDocument } from '../operations';
import { PAYMENT_MANDATE_BALANCE_KEYS } from './queryKeys';
import { usePaymentStatus } from './usePaymentStatus';

/** What the customer can still pay this week. */
export function usePaymentLimit() {
  const hasLimit = useFeatureFlag('payLimit');
  const { paymentStatus } = usePaymentStatus();
  const { data } = useCreateQuery({
    document: getPaymentMandateBalanceDocument,
    queryKey: PAYMENT_MANDATE_BALANCE_KEYS.paymentMandateBalance,
    enabled: hasLimit && paymentStatus.seamlessPay.canPay,
  });
  return { paymentLimit: data?.paymentMandateBalance };
}
