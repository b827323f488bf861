import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useStore } from '@/app/store/useStore';
import { revokeSeamlessPayActivationDocument } from '../operations';
import type { SeamlessPayDeactivationReason } from '../state/seamlessPaySlice';
import { PAYMENTS_KEYS } from './queryKeys';

/** Ends mobile payment on this device. Afterwards the customer is told why. */
export function useRevokeSeamlessPayActivation() {
  const client = useQueryClient();
  const showSeamlessPayDeactivation = useStore((state) => state.showSeamlessPayDeactivation);
  return useCreateMutation({
    document: revokeSeamlessPayActivationDocument,
    getVariables: (_reason: SeamlessPayDeactivationReason) => ({}),
    onSuccess(_answer, reason) {
      showSeamlessPayDeactivation(reason);
      return client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
    },
    onError: (error) => traceRequestError(error),
  });
}
