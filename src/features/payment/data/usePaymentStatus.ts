import type { GetPaymentStatusQuery } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { isNo } from '@/app/cache/answer';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { DEFAULT_SEAMLESS_PAY_STATUS, type PaymentStatus } from '../domain/paymentStatus';
import { getPaymentStatusDocument } from '../operations';
import { PAYMENTS_KEYS } from './queryKeys';
import { useIsPaymentEnabled } from './useIsPaymentEnabled';

const error = new APIError();

type Options = Pick<CreateQueryOptions<GetPaymentStatusQuery, object>, 'refetchInterval'>;

/** Whether and how the customer can pay with this phone. Who may not use the payment function can't. */
export function usePaymentStatus({ refetchInterval }: Options = {}) {
  const isSeamlessPayEnabled = useFeatureFlag('seamlessPay');
  const isEnabled = useIsPaymentEnabled();
  const query = useCreateQuery({
    document: getPaymentStatusDocument,
    queryKey: PAYMENTS_KEYS.paymentStatus,
    enabled: isEnabled,
    refetchInterval,
    refetchOnWindowFocus: 'always',
    meta: { error },
  });
  const record = query.data?.paymentStatus;
  const paymentStatus: PaymentStatus = {
    canPay: record?.canPay ?? false,
    progress: record?.progress ?? null,
    seamlessPay: (isSeamlessPayEnabled && record?.seamlessPay) || DEFAULT_SEAMLESS_PAY_STATUS,
  };
  return {
    isLoading: query.isLoading,
    isError: query.isError,
    /** The server has said it, maybe a while ago. Without that it reads as for a customer who never asked. */
    isKnown: query.data !== undefined,
    /** It isn't known yet, and couldn't be found out so far. */
    isMissing: query.data === undefined && !isNo(isEnabled),
    error: query.error,
    paymentStatus,
  };
}
