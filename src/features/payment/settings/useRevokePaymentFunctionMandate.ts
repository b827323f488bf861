/*
 * Sends the same revocation as `unlinkAccount`, but as a mutation that resolves to a boolean.
 * `doOnce` receives the request and a second step that looks in the payment status for its effect.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useSendOperation } from '@/app/cache/useRequest';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { isDeactivating } from '../domain/paymentStatus';
import { getPaymentStatusDocument, revokePaymentFunctionMandateDocument } from '../operations';

/** Asks the server to unlink the account, which takes it a while. Answers whether it has agreed. */
export function useRevokePaymentFunctionMandate() {
  const client = useQueryClient();
  const send = useSendOperation();
  return useMutation({
    mutationKey: PAYMENTS_YELTO_PAY_KEYS.revokePaymentFunctionMandate,
    mutationFn: () =>
      doOnce(
        async () => {
          const answer = await send(revokePaymentFunctionMandateDocument, {});
          // A refusal is an answer of false and not an error, so callers must check the value:
          // `onSuccess` alone doesn't mean agreement.
          return answer.revokePaymentFunctionMandate === true;
        },
        async () => {
          const { paymentStatus } = await send(getPaymentStatusDocument, {});
          return (paymentStatus && isDeactivating(paymentStatus)) || undefined;
        },
      ),
    // Runs after a failure too, since the server may have acted although its answer was lost.
    onSettled() {
      void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
      void client.invalidateQueries({ queryKey: PAYMENTS_YELTO_PAY_KEYS.paymentMandateDetails });
    },
  });
}
