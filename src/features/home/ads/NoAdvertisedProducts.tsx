/*
 * Draws the empty page that both DKM ad screens show when there are no products. They pass their
 * refetch as onRetry, whose return type is unknown, so a promise fits too.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { EmptyState } from '@/ui/states/EmptyState';

/** Pulling it down tries again. */
export function NoAdvertisedProducts({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation();
  return (
    <EmptyState
      isPage
      icon="FunctionalQuestionCircle"
      title={t('dkm:MediaSellingBanner.Products.EmptyState.HeroMessage')}
      body={t('dkm:MediaSellingBanner.Products.EmptyState.BodyCopy')}
      refreshControl={<RefreshControl onRefresh={onRetry} />}
    />
  );
}
