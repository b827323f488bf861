import { runExclusively } from '@/platform/exclusively';
import { B2CPolicy } from '../provider/policies';
import { AuthError, isTemporaryFailure } from './AuthError';
import { AuthService, type RefreshResult } from './AuthService';
import { type AuthState, NO_PREVIOUS_SESSION } from './authState';
import { isAmrExpired } from './predicates';
import { reportRefresh } from './reportSession';
import { getTokenInfo, readStepUp } from './tokenInfo';

export type RefreshOptions = {
  /** Goes back to the session from before the step-up. */
  usePreviousPolicy?: boolean;
};

type Store = {
  get: () => AuthState;
  set: (change: Partial<AuthState>) => void;
  logout: () => void;
};

/**
 * Makes the one refresh of the app: callers during a refresh get its outcome, the fallback to the previous
 * session included.
 */
export function createRefresh(store: Store) {
  let inFlight: Promise<RefreshResult> | null = null;
  return (options: RefreshOptions = {}): Promise<RefreshResult> => {
    inFlight ??= refreshAlone(store, options).finally(() => {
      inFlight = null;
    });
    return inFlight;
  };
}

/** Two tabs of a browser share the session, and a refresh token works only once. */
function refreshAlone(store: Store, options: RefreshOptions): Promise<RefreshResult> {
  const atCall = store.get().refreshToken;
  return runExclusively('token refresh', async () => {
    const state = store.get();
    const { refreshToken, accessToken, accessTokenExpirationDate, unregistered } = state;
    const isDoneElsewhere = refreshToken !== atCall && accessToken && accessTokenExpirationDate;
    return isDoneElsewhere
      ? { accessToken, accessTokenExpirationDate, refreshToken, unregistered }
      : refreshWithFallback(store, options);
  });
}

async function refreshWithFallback(
  store: Store,
  { usePreviousPolicy = false }: RefreshOptions,
): Promise<RefreshResult> {
  const before = store.get();
  try {
    return await refreshOnce(store, usePreviousPolicy);
  } catch (error) {
    // A session that has ended or changed meanwhile is not the one that was refused.
    if (isTemporaryFailure(error) || !isSameSession(before, store.get())) throw error;
    const { previousPolicy, previousRefreshToken } = store.get();
    if (!usePreviousPolicy && previousPolicy && previousRefreshToken) {
      return refreshWithFallback(store, { usePreviousPolicy: true });
    }
    store.logout();
    throw error;
  }
}

const isSameSession = (before: AuthState, now: AuthState) =>
  before.refreshToken === now.refreshToken && before.policy === now.policy;

async function refreshOnce(store: Store, usePreviousPolicy: boolean): Promise<RefreshResult> {
  const before = store.get();
  const policy = usePreviousPolicy ? before.previousPolicy : before.policy;
  const refreshToken = usePreviousPolicy ? before.previousRefreshToken : before.refreshToken;
  if (policy === B2CPolicy.StepUpAuthentication && isAmrExpired(before)) {
    throw new Error(AuthError.REFRESH_ERROR_STEP_UP_AMR_EXPIRED);
  }
  if (!policy) throw new Error(AuthError.REFRESH_ERROR_NO_POLICY);
  if (!refreshToken) throw new Error(AuthError.REFRESH_ERROR_NO_REFRESH_TOKEN);

  const result = await AuthService.refresh(policy, refreshToken);
  // Providers may leave out the refresh token when the old one stays good.
  const renewed = { ...result, refreshToken: result.refreshToken ?? refreshToken };

  const now = store.get();
  if (isSameSession(before, now)) {
    const info = getTokenInfo(renewed.accessToken);
    store.set({
      ...readStepUp(info),
      ...renewed,
      policy,
      platformID: info.platformID,
      isMfaTokenEnabled: info.isMfaTokenEnabled,
      ...(usePreviousPolicy && NO_PREVIOUS_SESSION),
    });
    reportRefresh(info, renewed.unregistered);
  } else if (now.previousRefreshToken === refreshToken) {
    // A step-up has put the session aside meanwhile: it has to keep working there.
    store.set({
      previousAccessToken: renewed.accessToken,
      previousRefreshToken: renewed.refreshToken,
    });
  } else {
    // Signed out, or signed in anew: these tokens are nobody's any more.
    void AuthService.revoke(policy, renewed.accessToken, renewed.refreshToken).catch(() => null);
  }
  return renewed;
}
