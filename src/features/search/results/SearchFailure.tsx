import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';

/** Nobody should read "no matches" because a request has failed. */
export function SearchFailure({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation();
  return (
    <EmptyState
      isPage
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
