import { useEffect, useEffectEvent, useState } from 'react';
import { isNotNullish } from '@/app/helpers/values';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { formatQuantityToTwoDecimals } from '@/app/numbers/formatQuantity';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { FuellingSessionStep } from '../domain/sessionSteps';
import { OverviewList, OverviewRow } from '../session/Overview';
import { SessionEndedCard } from '../session/SessionEndedCard';
import { SessionPage } from '../session/SessionPage';
import { useBlockBackNavigation } from '../session/useBlockBackNavigation';
import { useHandleBackToMobilityEntrypoint } from '../session/useHandleBackToMobilityEntrypoint';
import { useRefreshAfterSession } from '../session/useRefreshAfterSession';
import type { CompletedFuelling } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { formatPricePerUnit } from '../stations/tariff';
import { formStep, fuellingTransactionConfirmation } from './fuellingEvents';

/** What the fuelling came to. It shows again until the customer has left it. */
export function FuellingSessionStepConfirmation() {
  const { t } = useTranslation();
  const backToEntrypoint = useHandleBackToMobilityEntrypoint();
  const { currentTransaction, clearTransaction, ...session } = useCurrentEnergyTransaction();
  // Another tab may leave the same confirmation first, and begin anew.
  const [completed] = useState(session.currentCompletedTransactionStatus);
  const [transactionId] = useState(currentTransaction?.transactionId);
  const [isCounted] = useState(session.isOrderCounted);
  useRefreshAfterSession();
  useBlockBackNavigation({ canNavigateBack: false });
  useAnalyticsEvent(formStep(FuellingSessionStep.Confirmation));
  useAnalyticsEvent(completed && fuellingTransactionConfirmation(completed), !isCounted);

  const open = useEffectEvent(() => {
    if (completed) session.noteCountedOrder();
  });
  const close = useEffectEvent(() => {
    if (currentTransaction?.transactionId === transactionId) clearTransaction();
  });
  useEffect(() => {
    open();
    return () => close();
  }, []);

  return (
    <SessionPage
      footer={
        <Button.Primary
          title={t('Profile.Fuelling.Transaction.Completed.PrimaryButton')}
          onPress={backToEntrypoint}
          testID={makeTestID('backToMobilityEntrypointButton')}
        />
      }
    >
      <SessionEndedCard
        title={t('Profile.Fuelling.Transaction.CompletedTitle')}
        description={t('Profile.Fuelling.Transaction.CompletedDescription')}
      />
      {completed?.transactionInformation && (
        <Overview fuelling={completed.transactionInformation} />
      )}
    </SessionPage>
  );
}

function Overview({
  fuelling,
}: {
  fuelling: NonNullable<CompletedFuelling['transactionInformation']>;
}) {
  const { t } = useTranslation();
  const { productName, pricePerUnit, quantity, unit, totalCost } = fuelling;
  const price = isNotNullish(pricePerUnit)
    ? formatPricePerUnit({ amount: pricePerUnit, unit: t('Global.MeasurementUnit.Liter') })
    : null;
  return (
    <OverviewList title={t('Profile.Fuelling.Transaction.Completed.OverviewTitle')}>
      <OverviewRow title={productName ?? ''} value={formatQuantityToTwoDecimals(quantity, unit)}>
        {price && <ListItem.Subtitle>{price}</ListItem.Subtitle>}
      </OverviewRow>
      {isNotNullish(totalCost) && (
        <OverviewRow
          title={t('Profile.Fuelling.Transaction.Completed.TotalPrice')}
          value={formatPriceAmount({ amount: totalCost })}
        />
      )}
    </OverviewList>
  );
}
