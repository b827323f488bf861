import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useSetUserError } from '@/app/store/useUserError';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { resetPin } from './resetPin';

/** `onRequested` hears that a letter with a new PIN is on its way. When only a retry works, the screen tells it. */
export function useRequestResetPinCode(errorMessage: string, onRequested: () => void) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { mutate, isPending } = useMutation({
    mutationKey: PAYMENTS_YELTO_PAY_KEYS.requestResetPinCode,
    mutationFn: () => resetPin({ requestedOn: new Date().toISOString() }),
    onError(error) {
      // Another phone may have done it.
      void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
      setUserError({
        error,
        message: errorMessage,
        retryAction: () => mutate(),
        tracking: { topic: 'something went wrong while requesting your new pin code' },
      });
    },
  });
  return {
    requestResetPinCode: () => mutate(undefined, { onSuccess: onRequested }),
    isRequesting: isPending,
  };
}
