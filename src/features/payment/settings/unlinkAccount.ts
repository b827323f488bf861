/*
 * Defines the save that unlinks the account: `send` asks for it, and `find` reads from the payment
 * status whether it has already happened. It also names the queries that go out of date and lays a
 * deactivating progress over the payment status.
 */
import { ProgressReason } from '@/api/schema/enums';
import { RefusedError } from '@/app/cache/changes/judge';
import { defineSave } from '@/app/cache/defineSave';
import { layStatus } from '../data/layStatus';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { hasNotActivatedYPF, isDeactivating } from '../domain/paymentStatus';
import { getPaymentStatusDocument, revokePaymentFunctionMandateDocument } from '../operations';

/** Asks the server to unlink the account, which takes it a while. */
export const unlinkAccount = defineSave<{ requestedOn: string }, true>({
  name: 'payment.unlinkAccount',
  async send(_input, { request }) {
    const answer = await request(revokePaymentFunctionMandateDocument, {});
    // Anything other than a literal true, null included, is thrown as a refusal.
    if (answer.revokePaymentFunctionMandate !== true)
      throw new RefusedError('The server did not unlink the account');
    return true;
  },
  async find(_input, { request }) {
    const { paymentStatus } = await request(getPaymentStatusDocument, {});
    const isUnlinked =
      paymentStatus && (isDeactivating(paymentStatus) || hasNotActivatedYPF(paymentStatus));
    // Turns false and null into undefined, so the answer is either true or nothing found.
    return isUnlinked || undefined;
  },
  outdates: () => [PAYMENTS_KEYS.paymentStatus, PAYMENTS_YELTO_PAY_KEYS.paymentMandateDetails],
}).showIn(PAYMENTS_KEYS.paymentStatus, (answer, { requestedOn }) =>
  layStatus(answer, { progress: { date: requestedOn, reason: ProgressReason.Deactivating } }),
);
