/*
 * Adapts the encrypted store to the `Session` that the client asks for. Each member reads the
 * store at the moment of the call, so one constant object stays right through sign-in, refresh and
 * logout.
 */
import { B2CPolicy } from '@/identity/provider/policies';
import { isAccessTokenExpired, isAmrExpired, isLoggedIn } from '@/identity/session/predicates';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import type { Session } from './GraphQLClientAuthWrapper';

const readState = useEncryptedStore.getState;

/** The sign-in state as the server client sees it. */
export const customerSession: Session = {
  getAccessToken: () => readState().accessToken,
  getCustomer: () => readState().platformID,
  isLoggedIn: () => isLoggedIn(readState()),
  needsRefresh() {
    const state = readState();
    // An expired AMR counts only under the step-up policy. Under another one, just the access
    // token decides.
    const isStepUpOver = state.policy === B2CPolicy.StepUpAuthentication && isAmrExpired(state);
    return isAccessTokenExpired(state) || isStepUpOver;
  },
  hasPreviousPolicy: () => readState().previousPolicy !== null,
  refresh: (options) => readState().refresh(options),
  logout: () => readState().logout(),
};
