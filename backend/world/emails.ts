/*
 * Keeps the state of a customer's login address, and of a new address that waits for confirmation.
 * The starting value follows from the customer's `state`; `confirmEmail` then settles whichever
 * address is waiting and copies it to the customer record, so that the two agree.
 */
import { now } from '../control/state.ts';
import { findCustomer, saveCustomer } from './customers.ts';
import { saved } from './saved.ts';

type Verification = {
  email: string | null;
  type: 'login' | 'change_request';
  status: 'confirmed' | 'created' | 'pending';
  verifiedAt: string | null;
};

export const requestChange = (email: string): Verification => ({
  email,
  type: 'change_request',
  status: 'pending',
  verifiedAt: null,
});

export const emails = saved<{ login: Verification; changeRequest: Verification | null }>(
  'email',
  (sub) => {
    // Throws for a `sub` that is unknown or deleted, as `findCustomer` then gives undefined.
    const { email, state } = findCustomer(sub)!;
    const isConfirmed = state !== 'unconfirmedEmail' && state !== 'newcomer';
    return {
      login: {
        email,
        type: 'login',
        status: isConfirmed ? 'confirmed' : 'pending',
        verifiedAt: isConfirmed ? '2023-02-11T10:02:00.000Z' : null,
      },
      changeRequest: state === 'blockedCode' ? requestChange('noor.nieuw@example.com') : null,
    };
  },
);

/** What pressing the link in the verification message does. */
export function confirmEmail(sub: string) {
  return emails.change(sub, (data) => {
    // A requested change goes before the login address, and must be read before it is cleared
    // below.
    const { email } = data.changeRequest ?? data.login;
    data.login = { email, type: 'login', status: 'confirmed', verifiedAt: now().toISOString() };
    data.changeRequest = null;
    saveCustomer({ ...findCustomer(sub)!, email });
    return data;
  });
}
