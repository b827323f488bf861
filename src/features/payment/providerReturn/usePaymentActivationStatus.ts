/*
 * Asks the server for the activation status of one mandate, as often as the caller's
 * `refetchInterval` says. The query runs only if the caller and the payment feature both allow it.
 */
import type { GetPaymentActivationStatusQuery } from '@/api/schema';
import { allOf } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { useIsPaymentEnabled } from '../data/useIsPaymentEnabled';
import { getPaymentActivationStatusDocument } from '../operations';

const error = new APIError();

/**
 * `mandateId` and `enabled` are taken out before the rest is spread over the query, so a caller
 * can't switch off the payment check that way.
 */
type Options = Pick<
  CreateQueryOptions<GetPaymentActivationStatusQuery, object>,
  'enabled' | 'refetchInterval'
> & { mandateId?: string };

/** Whether the customer can pay by this mandate: the bank checks the account first. */
export function usePaymentActivationStatus({ mandateId, enabled = true, ...options }: Options) {
  const isPaymentEnabled = useIsPaymentEnabled();
  return useCreateQuery({
    document: getPaymentActivationStatusDocument,
    variables: { mandateId },
    queryKey: PAYMENTS_YELTO_PAY_KEYS.paymentActivationStatus({ mandateId }),
    enabled: allOf(enabled, isPaymentEnabled),
    meta: { error },
    ...options,
  });
}
