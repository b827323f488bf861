import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';

type NoPromotionsProps = { isError?: boolean; onRetry: () => unknown };

/** There are none, or nobody can say. */
export function NoPromotions({ isError = false, onRetry }: NoPromotionsProps) {
  const { t } = useTranslation();
  if (!isError) {
    return (
      <EmptyState
        icon="FunctionalDiscount"
        title={t('dkm:Stores.PromotionsLanding.EmptyState.HeroMessage')}
        body={t('dkm:Stores.PromotionsLanding.EmptyState.BodyCopy')}
      />
    );
  }
  return (
    <EmptyState
      icon="FunctionalErrorCircle"
      title={t('errors:GlobalErrorScreen.GenericError.HeroMessage')}
    >
      <Button.Tertiary
        title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
        onPress={() => void onRetry()}
      />
    </EmptyState>
  );
}
