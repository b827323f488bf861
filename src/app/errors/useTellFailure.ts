import { onlineManager } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';

/** Says that something didn't work; without a connection, that this is why. */
export function useTellFailure() {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  return useCallback(
    (error: unknown, { message, topic }: { message: string; topic: string }) =>
      setUserError({
        error,
        message: onlineManager.isOnline()
          ? message
          : t('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'),
        tracking: { topic },
      }),
    [setUserError, t],
  );
}
