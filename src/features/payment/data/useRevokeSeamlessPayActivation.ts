/*
 * Ends mobile payment on the server, adjusts the cached payment status to match and then opens the
 * explanation for the customer. `defineSave` describes the request and its effect on the cache,
 * while the hook wraps it in a mutation for the screens.
 */
import { useMutation } from '@tanstack/react-query';
import { RefusedError } from '@/app/cache/changes/judge';
import { defineSave } from '@/app/cache/defineSave';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useStore } from '@/app/store/useStore';
import { DEFAULT_SEAMLESS_PAY_STATUS } from '../domain/paymentStatus';
import { revokeSeamlessPayActivationDocument } from '../operations';
import type { SeamlessPayDeactivationReason } from '../state/seamlessPaySlice';
import { layStatus } from './layStatus';
import { PAYMENTS_KEYS } from './queryKeys';

const stopPayingWithDevice = defineSave<object, true>({
  name: 'payment.stopPayingWithDevice',
  async send(_input, { request }) {
    const answer = await request(revokeSeamlessPayActivationDocument, {});
    // Only an explicit `false` counts as a refusal. A null or absent field passes as success.
    if (answer.revokeSeamlessPayActivation === false)
      throw new RefusedError('The server did not end mobile payment');
    return true;
  },
  find: 'sendAgain',
  // What `showIn` lays over the status is provisional: a customer whose `canPay` is true reads as
  // able to activate again.
  outdates: () => [PAYMENTS_KEYS.paymentStatus],
}).showIn(PAYMENTS_KEYS.paymentStatus, (answer) =>
  layStatus(answer, {
    // Who has an account can begin anew.
    seamlessPay: {
      ...DEFAULT_SEAMLESS_PAY_STATUS,
      canActivate: answer.paymentStatus?.canPay ?? false,
    },
  }),
);

/** Ends mobile payment on this device. Afterwards the customer is told why. */
export function useRevokeSeamlessPayActivation() {
  const showSeamlessPayDeactivation = useStore((state) => state.showSeamlessPayDeactivation);
  return useMutation({
    // The reason isn't sent to the server. It is a parameter so that `onSuccess` receives it as
    // the mutation's variables.
    mutationFn: (_reason: SeamlessPayDeactivationReason) => stopPayingWithDevice({}),
    onSuccess: (_answer, reason) => showSeamlessPayDeactivation(reason),
    onError: (error) => traceRequestError(error),
  });
}
