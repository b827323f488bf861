import { onlineManager } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { UserError } from '@/app/store/slices/errorSlice';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';

/** Tells of a change that was taken back. Without a connection, that is the reason whatever was changed. */
export function useSetBasketError() {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  return useCallback(
    (error: UserError) =>
      setUserError(
        onlineManager.isOnline()
          ? error
          : {
              ...error,
              message: t('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'),
              skipTracing: true,
            },
      ),
    [setUserError, t],
  );
}
