/*
 * Sends the PIN reset, can look up in the payment status whether a reset is running, and lays a
 * resetting progress into the cached status.
 */
import { ProgressReason } from '@/api/schema/enums';
import { RefusedError } from '@/app/cache/changes/judge';
import { defineSave } from '@/app/cache/defineSave';
import { layStatus } from '../data/layStatus';
import { PAYMENTS_KEYS } from '../data/queryKeys';
import { isResettingPin } from '../domain/paymentStatus';
import { getPaymentStatusDocument, requestResetPinCodeDocument } from '../operations';

/** Asks for a new PIN, which comes by letter. The old one is worth nothing from then on. */
export const resetPin = defineSave<{ requestedOn: string }, true>({
  name: 'payment.resetPin',
  async send(_input, { request }) {
    const answer = await request(requestResetPinCodeDocument, {});
    // Anything but `true` counts as a refusal, null included.
    if (answer.requestResetPinCode !== true)
      throw new RefusedError('The server did not reset the PIN');
    return true;
  },
  async find(_input, { request }) {
    const { paymentStatus } = await request(getPaymentStatusDocument, {});
    // The result is `true` or `undefined`, never `false`: no status and no running reset both
    // count as not found.
    return (paymentStatus && isResettingPin(paymentStatus)) || undefined;
  },
  outdates: () => [PAYMENTS_KEYS.paymentStatus],
}).showIn(PAYMENTS_KEYS.paymentStatus, (answer, { requestedOn }) =>
  layStatus(answer, { progress: { date: requestedOn, reason: ProgressReason.ResettingPin } }),
);
