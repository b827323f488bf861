import { useEffect, useEffectEvent, useState } from 'react';
import { formatDuration } from '@/app/dates/formatDuration';
import { parseDate } from '@/app/dates/parseDate';
import { isNotNullish } from '@/app/helpers/values';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { ChargingSessionStep } from '../domain/sessionSteps';
import { OverviewList, OverviewRow } from '../session/Overview';
import { SessionEndedCard } from '../session/SessionEndedCard';
import { SessionPage } from '../session/SessionPage';
import { useHandleBackToMobilityEntrypoint } from '../session/useHandleBackToMobilityEntrypoint';
import { useRefreshAfterSession } from '../session/useRefreshAfterSession';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { formStep, trackChargingTransactionConfirmation } from './chargingEvents';
import type { CompletedCharging } from './chargingStatus';

type Props = {
  /** Absent until the station is known: what is counted names it. */
  operatorName?: string | null;
  completed: CompletedCharging | null;
};

const TEXTS = 'EnergyStationFinder.ChargingSession.Confirmation';

/** What the charging came to. */
export function ChargingSessionStepConfirmation({ operatorName, completed }: Props) {
  const { t } = useTranslation();
  const backToEntrypoint = useHandleBackToMobilityEntrypoint();
  const { currentTransaction, clearTransaction } = useCurrentEnergyTransaction();
  // Analytics hears of the order once: after a reload, and in another tab, the session is closed already.
  const [isNews] = useState(currentTransaction !== null);
  useRefreshAfterSession();
  useAnalyticsEvent(formStep(ChargingSessionStep.Confirmation));
  useAnalyticsEvent(
    completed && operatorName !== undefined
      ? trackChargingTransactionConfirmation(completed, operatorName)
      : null,
    isNews,
  );

  const close = useEffectEvent((transactionId: string) => {
    if (currentTransaction?.transactionId === transactionId) clearTransaction();
  });
  useEffect(() => {
    if (completed) close(completed.transactionId);
  }, [completed]);

  return (
    <SessionPage
      footer={
        <Button.Primary
          title={t(`${TEXTS}.Overview.PrimaryButton`)}
          onPress={backToEntrypoint}
          testID={makeTestID('backToHomeButton')}
        />
      }
    >
      <SessionEndedCard
        title={t(`${TEXTS}.Message.Title`)}
        description={t(`${TEXTS}.Message.Body`)}
      />
      {completed?.transactionInformation && (
        <Overview operatorName={operatorName} charging={completed.transactionInformation} />
      )}
    </SessionPage>
  );
}

type OverviewProps = Pick<Props, 'operatorName'> & {
  charging: NonNullable<CompletedCharging['transactionInformation']>;
};

function Overview({ operatorName, charging }: OverviewProps) {
  const { t } = useTranslation();
  const start = parseDate(charging.startTimestamp);
  const end = parseDate(charging.endTimestamp);
  return (
    <OverviewList title={t(`${TEXTS}.Overview.Title`)}>
      <OverviewRow
        title={operatorName ?? ''}
        value={`${charging.chargedKwhs ?? 0}${t('EnergyStationFinder.EnergyUnits.Kwh')}`}
      />
      {start && end && (
        <OverviewRow title={t(`${TEXTS}.Overview.TimeLabel`)} value={formatDuration(start, end)} />
      )}
      {isNotNullish(charging.cost) && (
        <OverviewRow
          title={t(`${TEXTS}.Overview.TotalPriceLabel`)}
          value={formatPriceAmount({ amount: charging.cost, currency: charging.currency })}
        >
          <ListItem.Subtitle>{t(`${TEXTS}.Overview.TotalPriceHelpLabel`)}</ListItem.Subtitle>
        </OverviewRow>
      )}
    </OverviewList>
  );
}
