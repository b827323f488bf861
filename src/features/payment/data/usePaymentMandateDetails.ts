import type { GetPaymentMandateDetailsQuery } from '@/api/schema';
import { type Answer, toAnswer } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { hasNotActivatedYPF } from '../domain/paymentStatus';
import { getPaymentMandateDetailsDocument } from '../operations';
import { PAYMENTS_YELTO_PAY_KEYS } from './queryKeys';
import { useIsPaymentEnabled } from './useIsPaymentEnabled';
import { usePaymentStatus } from './usePaymentStatus';

/** The number of the account from which Yelto collects, as the server masks it. */
export function usePaymentMandateDetails(): Answer<string> {
  const { isKnown, paymentStatus } = usePaymentStatus();
  const iban = toAnswer(
    useCreateQuery({
      document: getPaymentMandateDetailsDocument,
      queryKey: PAYMENTS_YELTO_PAY_KEYS.paymentMandateDetails,
      enabled: useIsPaymentEnabled(),
      select: selectIban,
    }),
  );
  // The status is asked for more often: an account that it doesn't know any more was unlinked since.
  return isKnown && hasNotActivatedYPF(paymentStatus) ? { is: 'none' } : iban;
}

const selectIban = ({ paymentStatus }: GetPaymentMandateDetailsQuery) =>
  paymentStatus?.mandateDetails?.maskedIban ?? null;
