import { useCallback } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '@/ui/toasts/useToast';
import { useInternetStatus } from './InternetStatusProvider';

type OnlineAction<Result> = {
  onSuccess: () => Result;
  onCancel?: () => Result;
  /** What the customer can't do now, in words of its own. */
  toastInfo?: { message?: string; tracking?: { topic: string } };
};

/**
 * Guards what needs the internet: without it the customer reads so, and `onCancel` runs instead. What counts is the
 * connection at the press, also for a sheet that was opened before.
 */
export function useOfflineToast() {
  const { isInternetReachable } = useInternetStatus();
  const { showToast } = useToast();
  const { t } = useTranslation();
  const isOnline = useLatestCallback(() => isInternetReachable);

  const performOnline = useCallback(
    <Result>({ onSuccess, onCancel, toastInfo }: OnlineAction<Result>): Result | undefined => {
      if (isOnline()) return onSuccess();
      showToast({
        testID: makeTestID('offlineToast'),
        text: isValidString(toastInfo?.message)
          ? toastInfo.message
          : t('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'),
        autoClose: 3_000,
        tracking: toastInfo?.tracking ?? { topic: "you're disconnected from the internet" },
      });
      return onCancel?.();
    },
    [isOnline, showToast, t],
  );
  return { performOnline };
}
