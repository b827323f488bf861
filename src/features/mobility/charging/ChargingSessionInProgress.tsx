import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ChargingConnectorType } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ChargingSessionStep } from '../domain/sessionSteps';
import { EnergyTransactionActivationSpinner } from '../session/EnergyTransactionActivationSpinner';
import { EnergyTransactionInformationCard } from '../session/EnergyTransactionInformationCard';
import { EnergyTransactionLoadingCard } from '../session/EnergyTransactionLoadingCard';
import { SessionPage } from '../session/SessionPage';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { ActiveChargingSessionBanner } from './ActiveChargingSessionBanner';
import { formStep, trackChargingTransactionInProgressEvent } from './chargingEvents';
import type { InProgressCharging } from './chargingStatus';
import { useChargingStopTransaction } from './useChargingStopTransaction';

type Props = {
  energyStationId: string | number;
  connectorType?: ChargingConnectorType;
  /** Absent until the station is known: what is counted names it. */
  operatorName?: string | null;
  transactionStatus: InProgressCharging;
  /** The customer wants to try once more to stop. */
  retryOnStopTransactionError: boolean;
  /** The server has accepted the stop; soon the status will say so. */
  onStopTransaction: () => void;
};

const TEXTS = 'EnergyStationFinder.ChargingSession.Session.InProgress';

/** In milliseconds, from the accepted stop until the plug has ended. */
const LONGEST_STOP = 30_000;

/** The car charges until it is full or the customer stops it, here or after a look at the map. */
export function ChargingSessionInProgress({
  energyStationId,
  connectorType,
  operatorName,
  transactionStatus,
  retryOnStopTransactionError,
  onStopTransaction,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const plugLabel = useCurrentEnergyTransaction().currentTransaction?.activatedSocketLabel ?? '';
  useAnalyticsEvent(formStep(ChargingSessionStep.Charging));
  useAnalyticsEvent(
    operatorName === undefined ? null : trackChargingTransactionInProgressEvent(operatorName),
  );

  const [hasStopped, setHasStopped] = useState(false);
  useEffect(() => {
    if (!hasStopped) return;
    // Some plugs go on all the same: the customer can stop them once more.
    const timer = setTimeout(() => setHasStopped(false), LONGEST_STOP);
    return () => clearTimeout(timer);
  }, [hasStopped]);
  const { stopCurrentTransaction, isTransactionStopping } = useChargingStopTransaction({
    onSuccessStopTransaction() {
      setHasStopped(true);
      onStopTransaction();
    },
    onErrorStopTransaction: () =>
      showOutcome(() =>
        navigation.navigate('CHARGING_SESSION_ERROR_SCREEN', {
          energyStationId,
          connectorType,
          errorType: 'stopFailed',
        }),
      ),
  });
  const stopAgain = useEffectEvent(() => {
    // Used up: the next retry is another one, and a reload is none.
    navigation.setParams({ retryOnStopTransactionError: undefined });
    void stopCurrentTransaction();
  });
  useEffect(() => {
    if (retryOnStopTransactionError) stopAgain();
  }, [retryOnStopTransactionError]);

  if (isTransactionStopping || hasStopped || retryOnStopTransactionError) {
    return (
      <SessionPage>
        <EnergyTransactionLoadingCard text={t(`${TEXTS}.IsStoppingTransaction`)} />
      </SessionPage>
    );
  }
  return (
    <SessionPage
      footer={
        <>
          <Button.Primary
            title={t(`${TEXTS}.Actions.PrimaryButton`)}
            onPress={stopCurrentTransaction}
            testID={makeTestID('chargingSessionInProgressStopChargingButton')}
          />
          <Button.Tertiary
            title={t(`${TEXTS}.Actions.TertiaryButton`)}
            titleStyle={{ color: colors.colorNeutral500 }}
            onPress={() => navigation.navigate('ENERGY_STATION_FINDER_SCREEN')}
            testID={makeTestID('chargingSessionInProgressBackToMap')}
          />
        </>
      }
    >
      <ActiveChargingSessionBanner chargingTransaction={transactionStatus} />
      <EnergyTransactionInformationCard
        title={t(`${TEXTS}.Title`)}
        description={t(`${TEXTS}.Body`, { plugLabel })}
      >
        <EnergyTransactionActivationSpinner loaderType="loading" />
      </EnergyTransactionInformationCard>
    </SessionPage>
  );
}
