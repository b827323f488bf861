import type { RequestEmailChangeMutation } from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import { EMAIL_MANAGEMENT_KEYS } from '../data/queryKeys';
import { requestEmailChangeDocument } from '../operations';

/** Asks for another address to sign in with. It counts once it is confirmed from the message that is sent there. */
export const requestEmailChange = defineSave<
  { newEmail: string },
  RequestEmailChangeMutation['requestEmailChange']
>({
  name: 'profile.requestEmailChange',
  send: async ({ newEmail }, { request }) =>
    (await request(requestEmailChangeDocument, { newEmail })).requestEmailChange,
  // A request that is open can be an earlier one for the same address. A second message does no harm.
  find: 'sendAgain',
  outdates: () => [EMAIL_MANAGEMENT_KEYS.emailData],
}).showIn(EMAIL_MANAGEMENT_KEYS.emailData, (data, _input, changeRequest) => {
  const { email } = data;
  if (!email || !changeRequest || email.changeRequest?.email === changeRequest.email) return data;
  return { email: { ...email, changeRequest } };
});
