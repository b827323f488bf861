import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';

type Props = { problem: 'Activation.LoadFailed' | 'Activation.UpdateFailed' | 'Data.LoadFailed' };

/** What went wrong, and another try. */
export function StatisticsFailure({ problem, onRetry }: Props & { onRetry: () => unknown }) {
  const { t } = useTranslation();
  return (
    <Offline.State>
      <EmptyState
        isPage
        icon="FunctionalWarningCircle"
        title={t(`errors:Profile.PurchaseStatistics.Overview.${problem}`)}
        body={t('errors:GlobalErrorScreen.GenericError.BodyCopy')}
      >
        <Button.Tertiary
          title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
          onPress={() => void onRetry()}
        />
      </EmptyState>
    </Offline.State>
  );
}
