import { useState } from 'react';
import { useRefreshByUser } from '@/app/cache/useRefreshByUser';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { useApplinkReceiver } from '@/navigation/links/heldLinks';
import { useTemporaryQRCode } from '../loyaltyCode/data/useTemporaryQRCode';
import { useRegisterNavigation } from '../registration/useRegisterNavigation';

/** What the login screen shows and can start. */
export function useLoginScreen() {
  const { isLoading, handleLogin, handleTryTheApp } = useAuthenticateUser();
  const [isTryingTheApp, setIsTryingTheApp] = useState(false);
  const { handleRegisterNavigation } = useRegisterNavigation();
  const { temporaryQRCode, refetch } = useTemporaryQRCode();
  // Shops change it during the day, so a copy that is still fresh is not good enough.
  const { refetchByUser } = useRefreshByUser(refetch);
  useScreenFocusEvent(() => void refetchByUser());
  useApplinkReceiver();

  return {
    isLoading,
    auth: {
      login: () => handleLogin(),
      register: () => handleRegisterNavigation(),
      isTryingTheApp,
      async tryTheApp() {
        setIsTryingTheApp(true);
        await handleTryTheApp();
        setIsTryingTheApp(false);
      },
    },
    qrCode: { temporaryQRCode },
  };
}
