import { defineSave } from '@/app/cache/defineSave';
import { resendEmailVerificationDocument } from '../operations';

/** Sends the message that asks for the confirmation once more. A second one does no harm. */
export const resendEmailVerification = defineSave<Record<string, never>, unknown>({
  name: 'profile.resendEmailVerification',
  send: (_input, { request }) => request(resendEmailVerificationDocument, {}),
  find: 'sendAgain',
  outdates: () => [],
});
