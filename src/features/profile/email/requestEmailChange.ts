import type { RequestEmailChangeMutation } from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import { EMAIL_MANAGEMENT_KEYS } from '../data/queryKeys';
import { getEmailDataDocument, requestEmailChangeDocument } from '../operations';

type Input = {
  newEmail: string;
  /** The address that waits for its confirmation already. */
  openRequest: string | null | undefined;
};

/** Asks for another address to sign in with. It counts once it is confirmed from the message that is sent there. */
export const requestEmailChange = defineSave<
  Input,
  RequestEmailChangeMutation['requestEmailChange']
>({
  name: 'profile.requestEmailChange',
  send: async ({ newEmail }, { request }) =>
    (await request(requestEmailChangeDocument, { newEmail })).requestEmailChange,
  async find({ newEmail, openRequest }, { request }) {
    const asked = (await request(getEmailDataDocument, {})).email?.changeRequest;
    // One for the same address that was open before says nothing about this one.
    return asked?.email === newEmail && newEmail !== openRequest ? asked : undefined;
  },
  outdates: () => [EMAIL_MANAGEMENT_KEYS.emailData],
}).showIn(EMAIL_MANAGEMENT_KEYS.emailData, (data, _input, changeRequest) => {
  const { email } = data;
  if (!email || !changeRequest || email.changeRequest?.email === changeRequest.email) return data;
  return { email: { ...email, changeRequest } };
});
