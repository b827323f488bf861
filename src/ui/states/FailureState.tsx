import { refetchFailed } from '@/app/cache/refetchFailed';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../buttons/Button';
import { EmptyState, type EmptyStateProps } from './EmptyState';

type FailureStateProps = Pick<EmptyStateProps, 'contentStyle' | 'isPage'> & {
  onRetry: () => unknown;
};

/** In place of what could not be fetched. Nobody should read "nothing found" because a request has failed. */
export function FailureState({ onRetry, isPage = true, ...props }: FailureStateProps) {
  const { t } = useTranslation();
  // With the connection it comes by itself.
  if (useInternetStatus().internetStatus === InternetStatus.Offline) {
    return (
      <EmptyState
        {...props}
        isPage={isPage}
        icon="FunctionalNoConnection"
        title={t('errors:GlobalErrorScreen.NoInternet.HeroMessage')}
        body={t('errors:GlobalErrorScreen.NoInternet.BodyCopy')}
      />
    );
  }
  return (
    <EmptyState
      {...props}
      isPage={isPage}
      icon="FunctionalErrorCircle"
      title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessage')}
    >
      <Button.Tertiary
        title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
        onPress={() => {
          void onRetry();
          // The same lost connection may have taken other parts of the screen.
          void refetchFailed();
        }}
      />
    </EmptyState>
  );
}
