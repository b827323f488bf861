import { useEncryptedStore } from './useEncryptedStore';
import {
  isAccessTokenExpired,
  isLoggedIn,
  isStepUpAuthActive,
  isUserRegistered,
  shouldRefreshAccessToken,
  TOKEN_PREFETCH_TIME_IN_MINUTES,
} from './predicates';

/** What screens read of the sign-in state. Each is drawn again when its own value changes. */

export const useAccessToken = () => useEncryptedStore((state) => state.accessToken);
export const useIsLoggedIn = () => useEncryptedStore(isLoggedIn);
export const useIsUserRegistered = () => useEncryptedStore(isUserRegistered);
export const usePlatformId = () => useEncryptedStore((state) => state.platformID);
export const useAuthPolicy = () => useEncryptedStore((state) => state.policy);
export const useIsRegisterViaTryTheApp = () =>
  useEncryptedStore((state) => state.registerViaTryTheApp);
export const useIsMfaTokenEnabled = () => useEncryptedStore((state) => state.isMfaTokenEnabled);
export const useIsStepUpAuthActive = () => useEncryptedStore(isStepUpAuthActive);
export const useShouldRefreshAccessToken = () => useEncryptedStore(shouldRefreshAccessToken);
export const useIsAccessTokenExpired = () =>
  useEncryptedStore((state) => isAccessTokenExpired(state, TOKEN_PREFETCH_TIME_IN_MINUTES));

export const useAuthActions = () =>
  useEncryptedStore((state) => ({
    login: state.login,
    register: state.register,
    refresh: state.refresh,
    tryTheApp: state.tryTheApp,
    logout: state.logout,
    reset: state.reset,
    debug___expireAccessToken: state.debug___expireAccessToken,
    debug___expireTokens: state.debug___expireTokens,
    finalizeAccessTokenChange: state.finalizeAccessTokenChange,
    setMandatoryDataState: state.setMandatoryDataState,
    cleanMandatoryDataState: state.cleanMandatoryDataState,
    setRegisterViaTryTheApp: state.setRegisterViaTryTheApp,
    stepUpAuth: state.stepUpAuth,
  }));
