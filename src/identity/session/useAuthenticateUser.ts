/*
 * Puts the sign-in, registration and account flows into handlers for screens. Each handler sends
 * its parameters through `withTracking` first, then calls either an action of the sign-in state or
 * `AuthService`. Only login and registration run through `useAuthLoadingState`, so `isLoading`
 * says nothing about the other three flows.
 */
import { useCallback } from 'react';
import { isValidString } from '@/app/text/isString';
import { Analytics } from '../analytics/analytics';
import { useB2CTrackingInfo } from '../analytics/useMboxes';
import type { AuthorizeParameters } from '../provider/B2CService';
import { AuthService } from './AuthService';
import { useAuthActions } from './authAccessors';
import { useProfileState } from './customerHooks';
import { useAuthLoadingState } from './useAuthLoadingState';

/** The sign-in flows as screens start them. */
export function useAuthenticateUser() {
  const { login, register, tryTheApp } = useAuthActions();
  const { refetch: reloadProfile } = useProfileState({ withUserFeedback: true });
  const { isLoading: isLoginLoading, authAction: loginAction } = useAuthLoadingState(login);
  const { isLoading: isRegisterLoading, authAction: registerAction } =
    useAuthLoadingState(register);

  const trackingInfo = useB2CTrackingInfo();
  // The caller's parameters are spread last, so a `tracking_info` among them wins over the hook's.
  // Without a valid tracking text they pass through as they came, undefined included.
  const withTracking = useCallback(
    (parameters?: AuthorizeParameters): AuthorizeParameters | undefined =>
      isValidString(trackingInfo) ? { tracking_info: trackingInfo, ...parameters } : parameters,
    [trackingInfo],
  );

  const handleLogin = useCallback(
    (parameters?: AuthorizeParameters) => {
      Analytics.trackEvent({ event_name: 'interaction', interaction_name: 'click: login button' });
      return loginAction(withTracking(parameters));
    },
    [loginAction, withTracking],
  );

  const handleRegister = useCallback(
    async (parameters?: AuthorizeParameters) => {
      const result = await registerAction(withTracking(parameters));
      // Without an access token nobody was registered: the answer is false and the profile isn't
      // loaded again. True comes only after the reload has ended, and a rejected registration goes
      // on to the caller.
      if (!result?.accessToken) return false;
      await reloadProfile();
      return true;
    },
    [registerAction, reloadProfile, withTracking],
  );

  const handleTryTheApp = useCallback(() => tryTheApp(withTracking()), [tryTheApp, withTracking]);

  const handleEditPassword = useCallback(
    (email: string) => AuthService.editPassword(email, withTracking()),
    [withTracking],
  );

  const handleOpenSetupMFA = useCallback(
    (email: string) => AuthService.openSetupMFA(email, withTracking()),
    [withTracking],
  );

  return {
    isLoading: isLoginLoading || isRegisterLoading,
    handleLogin,
    handleRegister,
    handleTryTheApp,
    handleEditPassword,
    handleOpenSetupMFA,
  };
}
