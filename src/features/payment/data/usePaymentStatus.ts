import type { GetPaymentStatusQuery } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getPaymentStatusDocument } from '../operations';
import { PAYMENTS_KEYS } from './queryKeys';
import { useIsPaymentEnabled } from './useIsPaymentEnabled';

type PaymentStatus = NonNullable<GetPaymentStatusQuery['paymentStatus']>;

const NO_SEAMLESS_PAY: PaymentStatus['seamlessPay'] = {
  canPay: false,
  canActivate: false,
  canPayWithOtherDeviceOnly: false,
  isSeamlessPayUser: false,
  isDeviceRegistered: false,
};

const error = new APIError();

/** Whether and how the customer can pay with this phone. Who may not use the payment function can't. */
export function usePaymentStatus() {
  const isSeamlessPayEnabled = useFeatureFlag('seamlessPay');
  const query = useCreateQuery({
    document: getPaymentStatusDocument,
    queryKey: PAYMENTS_KEYS.paymentStatus,
    enabled: useIsPaymentEnabled(),
    meta: { error },
  });
  const { canPay = false, progress, seamlessPay } = query.data?.paymentStatus ?? {};
  return {
    isLoading: query.isLoading,
    isError: query.isError,
    error: query.error,
    paymentStatus: {
      canPay,
      progress,
      seamlessPay: (isSeamlessPayEnabled && seamlessPay) || NO_SEAMLESS_PAY,
    },
  };
}
