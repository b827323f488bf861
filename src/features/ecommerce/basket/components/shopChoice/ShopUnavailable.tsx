import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { usePektoBasketContext } from '../../data/usePektoBasketContext';

/** In place of what needs the customer's shop, which couldn't be found out. */
export function ShopUnavailable({ isPage }: { isPage?: boolean }) {
  const { t } = useTranslation();
  const { refetch } = usePektoBasketContext();
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  if (isOffline) return <FailureState isPage={isPage} onRetry={refetch} />;
  return (
    <EmptyState
      isPage={isPage}
      title={t('pekto:ShopSelection.ErrorState.HeroMessage')}
      body={t('pekto:ShopSelection.ErrorState.BodyCopy')}
    >
      <Button.Tertiary
        testID="retryButton"
        title={t('pekto:ShopSelection.ErrorState.TertiaryButton')}
        onPress={refetch}
      />
    </EmptyState>
  );
}
