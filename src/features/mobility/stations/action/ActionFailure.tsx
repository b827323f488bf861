import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { MessageListItem } from '@/ui/lists/MessageListItem';

type Props = {
  /** What couldn't be found out; without it nobody is told. */
  title?: string;
  onRetry: () => unknown;
};

/** In place of a button, while nobody can tell whether it may be pressed. */
export function ActionFailure({ title, onRetry }: Props) {
  const { t } = useTranslation();
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  if (isOffline) {
    return (
      <MessageListItem
        iconSource="FunctionalNoConnection"
        title={t('errors:GlobalErrorScreen.NoInternet.HeroMessage')}
        bottomDivider={false}
      />
    );
  }
  return (
    <MessageListItem
      iconSource="FunctionalErrorCircle"
      title={title ?? t('errors:GlobalErrorToast.GenericError.ToastErrorMessage')}
      buttonTitle={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
      onPressButton={() => void onRetry()}
      bottomDivider={false}
    />
  );
}
