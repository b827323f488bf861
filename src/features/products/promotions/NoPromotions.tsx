/*
 * Stands in for a list of promotions that has nothing to show, with a retry after a failure.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';

type NoPromotionsProps = { isError?: boolean; onRetry: () => unknown };

/** There are none, or nobody can say. */
export function NoPromotions({ isError = false, onRetry }: NoPromotionsProps) {
  const { t } = useTranslation();
  // The error is checked first, so that a failed request doesn't read as a store without
  // promotions.
  if (isError) return <FailureState onRetry={onRetry} />;
  return (
    <EmptyState
      icon="FunctionalDiscount"
      title={t('dkm:Stores.PromotionsLanding.EmptyState.HeroMessage')}
      body={t('dkm:Stores.PromotionsLanding.EmptyState.BodyCopy')}
    />
  );
}
