import { useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useSendOperation } from '@/app/cache/useRequest';
import { useSetUserError } from '@/app/store/useUserError';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { isResettingPin } from '../domain/paymentStatus';
import { getPaymentStatusDocument, requestResetPinCodeDocument } from '../operations';

/** Asks for a new PIN, which comes by letter. The old one is worth nothing from then on. */
export function useRequestResetPinCode({ errorMessage }: { errorMessage: string }) {
  const client = useQueryClient();
  const send = useSendOperation();
  const setUserError = useSetUserError();
  const { mutateAsync, isPending } = useMutation({
    mutationKey: PAYMENTS_YELTO_PAY_KEYS.requestResetPinCode,
    mutationFn: () =>
      doOnce(
        async () => (await send(requestResetPinCodeDocument, {})).requestResetPinCode === true,
        async () => {
          const { paymentStatus } = await send(getPaymentStatusDocument, {});
          return (paymentStatus && isResettingPin(paymentStatus)) || undefined;
        },
      ),
    onSettled: () => client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus }),
  });

  const tellFailure = (error: unknown) =>
    setUserError({
      error,
      message: errorMessage,
      retryAction: () => void requestResetPinCode(),
      tracking: { topic: 'something went wrong while requesting your new pin code' },
    });
  /** Answers whether a letter is on its way. If not, the customer was told. */
  const requestResetPinCode = async (): Promise<boolean> => {
    try {
      const isAccepted = await mutateAsync();
      if (!isAccepted) tellFailure(new Error('The server did not reset the PIN'));
      return isAccepted;
    } catch (error) {
      tellFailure(error);
      return false;
    }
  };
  return { requestResetPinCode, isRequesting: isPending };
}
