import type { SliceCreator } from '@/app/store/slice';
import { deleteDocuments } from '@/platform/documents';
import type { AuthorizeParameters } from '../provider/B2CService';
import { B2CPolicy } from '../provider/policies';
import { AuthService, type RefreshResult, type SignInResult } from './AuthService';
import {
  type AuthState,
  deleteAuthInfo,
  INITIAL_AUTH_STATE,
  NO_MANDATORY_DATA,
  NO_PREVIOUS_SESSION,
} from './authState';
import { EXPIRED_ACCESS_TOKEN, EXPIRED_REFRESH_TOKEN } from './expiredTokens';
import { resetStoresForLogout } from './forgetCustomer';
import { isLoggedIn, isSameCustomer } from './predicates';
import { createRefresh, type RefreshOptions } from './refreshSession';
import {
  reportFailedLogin,
  reportLogin,
  reportLogout,
  reportRegistration,
  reportTryTheApp,
} from './reportSession';
import { getTokenInfo, readStepUp, type TokenInfo } from './tokenInfo';

type MandatoryData = Pick<AuthState, keyof typeof NO_MANDATORY_DATA>;

type SignIn = (additionalParameters?: AuthorizeParameters) => Promise<SignInResult | null>;

export type AuthActions = {
  login: SignIn;
  register: SignIn;
  tryTheApp: SignIn;
  stepUpAuth: SignIn;
  refresh(options?: RefreshOptions): Promise<RefreshResult>;
  logout(): void;
  /** Signs out and forgets the identity of whoever tried the app as well. */
  reset(): void;
  /** The server client carries the new token. */
  finalizeAccessTokenChange(): void;
  setRegisterViaTryTheApp(): void;
  setMandatoryDataState(data: MandatoryData): void;
  cleanMandatoryDataState(): void;
  debug___expireAccessToken(): void;
  debug___expireTokens(): void;
};

export type AuthSlice = AuthState & AuthActions;

export const authSlice: SliceCreator<AuthSlice> = (set, get) => {
  /**
   * A sign-in that comes to nothing ends the session that it was to replace. Who pressed twice has a second one
   * running, and may be signed in by now.
   */
  const dropRegisteredSession = (before: AuthState) => {
    if (!get().unregistered && isSameCustomer(before, get())) set(deleteAuthInfo(get()));
  };

  return {
    ...INITIAL_AUTH_STATE,

    async login(additionalParameters) {
      const before = get();
      const result = await AuthService.login(additionalParameters);
      if (!result?.accessToken) {
        dropRegisteredSession(before);
        reportFailedLogin();
        return result;
      }
      const info = getTokenInfo(result.accessToken);
      set({ ...accountOf(result, info), ...readStepUp(info), registerViaTryTheApp: false });
      reportLogin(info);
      return result;
    },

    async register(additionalParameters) {
      const before = get();
      const result = await AuthService.register(additionalParameters);
      if (!result?.accessToken) {
        dropRegisteredSession(before);
        return result;
      }
      const info = getTokenInfo(result.accessToken);
      set(accountOf(result, info));
      reportRegistration(info);
      return result;
    },

    async tryTheApp(additionalParameters) {
      const before = get();
      const result = await AuthService.tryTheApp(before.platformID, additionalParameters);
      // Who has signed in meanwhile wants no trial any more.
      if (!isSameCustomer(before, get())) return null;
      if (!result?.accessToken) {
        set(deleteAuthInfo(get()));
        return result;
      }
      set({
        ...newSession(result, getTokenInfo(result.accessToken)),
        unregistered: true,
        registerViaTryTheApp: false,
      });
      reportTryTheApp();
      return result;
    },

    async stepUpAuth(additionalParameters) {
      const result = await AuthService.stepUpAuth(additionalParameters);
      if (!result?.accessToken) return result;
      const { policy, accessToken, refreshToken, platformID } = get();
      const info = getTokenInfo(result.accessToken);
      // The second factor of somebody else opens nothing here.
      if (!accessToken || info.platformID !== platformID) {
        void AuthService.revoke(result.policy, result.accessToken, result.refreshToken).catch(
          () => null,
        );
        return null;
      }
      set({
        ...tokensOf(result),
        ...readStepUp(info),
        isMfaTokenEnabled: info.isMfaTokenEnabled,
        // A second step-up keeps the session from before the first one.
        ...(policy !== B2CPolicy.StepUpAuthentication && {
          previousPolicy: policy,
          previousAccessToken: accessToken,
          previousRefreshToken: refreshToken,
        }),
      });
      return result;
    },

    refresh: createRefresh({ get, set, logout: () => get().logout() }),

    logout() {
      const state = get();
      if (!isLoggedIn(state)) return;
      revokeSessions(state);
      // First, since other tabs hear of it in this order: what one of them writes at the sign-out is what it knows by then.
      resetStoresForLogout();
      set(deleteAuthInfo(state));
      deleteDocuments();
      get().cleanMandatoryDataState();
      reportLogout();
    },

    reset() {
      get().logout();
      set(INITIAL_AUTH_STATE);
    },

    finalizeAccessTokenChange: () => set({ accessTokenChangeInProgress: false }),
    setRegisterViaTryTheApp: () => set({ registerViaTryTheApp: true }),
    setMandatoryDataState: ({
      mandatoryPersonalDataPresent,
      preferredPhoneNumberPresent,
      addressPresent,
    }) => set({ mandatoryPersonalDataPresent, preferredPhoneNumberPresent, addressPresent }),
    cleanMandatoryDataState: () => set(NO_MANDATORY_DATA),

    debug___expireAccessToken: () => set(EXPIRED_ACCESS_TOKEN),
    debug___expireTokens: () => set({ ...EXPIRED_ACCESS_TOKEN, ...EXPIRED_REFRESH_TOKEN }),
  };
};

const tokensOf = ({
  policy,
  accessToken,
  accessTokenExpirationDate,
  refreshToken,
}: SignInResult) => ({ policy, accessToken, accessTokenExpirationDate, refreshToken });

/** What every sign-in begins with. */
const newSession = (result: SignInResult, { platformID }: TokenInfo) => ({
  ...tokensOf(result),
  ...NO_MANDATORY_DATA,
  ...NO_PREVIOUS_SESSION,
  platformID,
});

const accountOf = (result: SignInResult, info: TokenInfo) => ({
  ...newSession(result, info),
  unregistered: false,
  isMfaTokenEnabled: info.isMfaTokenEnabled,
  accessTokenChangeInProgress: true,
});

/** The current session and the one from before a step-up. Nobody waits: signing out works offline too. */
function revokeSessions(state: AuthState) {
  const sessions = [
    [state.policy, state.accessToken, state.refreshToken],
    [state.previousPolicy, state.previousAccessToken, state.previousRefreshToken],
  ] as const;
  for (const [policy, accessToken, refreshToken] of sessions) {
    if (policy) void AuthService.revoke(policy, accessToken, refreshToken).catch(() => null);
  }
}
