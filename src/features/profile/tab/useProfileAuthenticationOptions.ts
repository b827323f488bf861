import { onlineManager } from '@tanstack/react-query';
import { useRegisterNavigation } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { useAuthActions } from '@/identity/session/authAccessors';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { useCloseSignInPage } from '@/platform/signInBrowser';
import { useToast } from '@/ui/toasts/useToast';
import { useProfileState } from '../data/useProfileState';

/** The ways to an account, for who tries the app. Without a connection a toast offers to try again. */
export function useProfileAuthenticationOptions() {
  const { handleLogin, isLoading } = useAuthenticateUser();
  const { setRegisterViaTryTheApp } = useAuthActions();
  const { handleRegisterNavigation } = useRegisterNavigation();
  const { refetch } = useProfileState({ withUserFeedback: true });
  const whenOnline = useWhenOnline();
  const isPageOpen = Boolean(useCloseSignInPage());
  return {
    // In a browser the page may have been left open: another press leads back to it.
    isLoading: isLoading && !isPageOpen,
    login: () =>
      whenOnline(async () => {
        const result = await handleLogin();
        if (result?.accessToken) await refetch();
      }),
    register: () =>
      whenOnline(() => {
        setRegisterViaTryTheApp();
        handleRegisterNavigation();
      }),
  };
}

function useWhenOnline() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  return function whenOnline(action: () => unknown): void {
    if (onlineManager.isOnline()) return void action();
    showToast({
      variant: 'error',
      text: t('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'),
      actionText: t('errors:GlobalErrorToast.NoInternet.ToastErrorMessageButton'),
      onPress: () => whenOnline(action),
      // The reports know it by this spelling.
      tracking: { topic: "you're disconnected form the internet" },
    });
  };
}
