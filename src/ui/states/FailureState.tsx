import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../buttons/Button';
import { EmptyState } from './EmptyState';

type FailureStateProps = {
  onRetry: () => unknown;
  /** False for a part of a screen. */
  isPage?: boolean;
};

/** In place of what could not be fetched. Nobody should read "nothing found" because a request has failed. */
export function FailureState({ onRetry, isPage = true }: FailureStateProps) {
  const { t } = useTranslation();
  return (
    <EmptyState
      isPage={isPage}
      icon="FunctionalErrorCircle"
      title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessage')}
    >
      <Button.Tertiary
        title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
        onPress={() => void onRetry()}
      />
    </EmptyState>
  );
}
