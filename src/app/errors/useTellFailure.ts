import { onlineManager } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';

type Failure = {
  message: string;
  topic: string;
  /** Nothing is wrong with the app or the server. */
  skipTracing?: boolean;
  retryAction?: () => void;
};

/** Says that something didn't work; without a connection, that this is why. */
export function useTellFailure() {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  return useCallback(
    (error: unknown, { message, topic, ...options }: Failure) =>
      setUserError({
        error,
        message: onlineManager.isOnline()
          ? message
          : t('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'),
        tracking: { topic },
        ...options,
      }),
    [setUserError, t],
  );
}
