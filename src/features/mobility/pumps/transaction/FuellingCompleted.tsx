import { useTranslation } from '@/i18n/useTranslation';
import { useUsabillaCampaignEvent } from '@/identity/feedback/useUsabilla';
import { ListItem } from '@/ui/lists/ListItem';
import { OverviewList, OverviewRow } from '../../session/Overview';
import { SessionEndedCard } from '../../session/SessionEndedCard';
import { useRefreshAfterSession } from '../../session/useRefreshAfterSession';
import { formatQuantityTo2Decimals } from './formatQuantityTo2Decimals';
import type { FuellingSession } from './useFuellingSession';

type FuellingTransactionDetails = FuellingSession['transactionData'];

/** What the fuelling came to. */
export function FuellingCompleted({
  transactionDetails,
}: {
  transactionDetails: FuellingTransactionDetails;
}) {
  const { t } = useTranslation();
  useRefreshAfterSession();
  useUsabillaCampaignEvent('FuelingCompleted');
  const { productName, salesPricePerUnit, totalAmount, totalQuantity } = transactionDetails ?? {};
  return (
    <>
      <SessionEndedCard
        title={t('Profile.Fuelling.Transaction.CompletedTitle')}
        description={t('Profile.Fuelling.Transaction.CompletedDescription')}
      />
      {transactionDetails && (
        <OverviewList title={t('Profile.Fuelling.Transaction.Completed.OverviewTitle')}>
          <OverviewRow title={productName ?? ''} value={formatQuantityTo2Decimals(totalQuantity)}>
            {salesPricePerUnit && <ListItem.Subtitle>{salesPricePerUnit}</ListItem.Subtitle>}
          </OverviewRow>
          <OverviewRow
            title={t('Profile.Fuelling.Transaction.Completed.TotalPrice')}
            value={totalAmount ?? ''}
          />
        </OverviewList>
      )}
    </>
  );
}
