import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { EnergyTransactionLoadingCard } from '../session/EnergyTransactionLoadingCard';
import { SessionPage } from '../session/SessionPage';
import { useBlockBackNavigation } from '../session/useBlockBackNavigation';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { ChargingSessionInProgress } from './ChargingSessionInProgress';
import { ChargingSessionReadyToStart } from './ChargingSessionReadyToStart';
import type { ChargingStatus } from './chargingStatus';

type Props = Omit<ComponentProps<typeof ChargingSessionInProgress>, 'transactionStatus'> & {
  transactionStatus?: ChargingStatus;
  onTransactionCompleted: () => void;
  goToPlugSelectionStep: () => void;
};

/** From the activated plug to the end of the charging, as the server tells it. */
export function ChargingSessionStepCharging({
  transactionStatus,
  onTransactionCompleted,
  goToPlugSelectionStep,
  ...session
}: Props) {
  const { energyStationId, connectorType } = session;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { currentTransaction } = useCurrentEnergyTransaction();
  const end = findEnd(transactionStatus, currentTransaction !== null);
  useBlockBackNavigation({ canNavigateBack: end === 'canceled' || end === 'unknown' });

  const leave = useEffectEvent((how: End) => {
    if (how === 'completed') return onTransactionCompleted();
    goToPlugSelectionStep();
    if (how === 'unknown') return;
    showOutcome(() =>
      navigation.navigate('CHARGING_SESSION_ERROR_SCREEN', {
        energyStationId,
        connectorType,
        errorType: 'startFailed',
      }),
    );
  });
  useEffect(() => {
    if (end) leave(end);
  }, [end]);

  switch (transactionStatus?.__typename) {
    case undefined: {
      const plugLabel = currentTransaction?.activatedSocketLabel ?? '';
      return (
        <SessionPage>
          <EnergyTransactionLoadingCard
            text={t('EnergyStationFinder.ChargingSession.PlugSelection.Activating', { plugLabel })}
          />
        </SessionPage>
      );
    }
    case 'ReadyToStartTransactionStatus':
      return <ChargingSessionReadyToStart />;
    case 'InProgressTransactionStatus':
      return <ChargingSessionInProgress {...session} transactionStatus={transactionStatus} />;
    default:
      return null;
  }
}

type End = 'completed' | 'canceled' | 'unknown';

function findEnd(status: ChargingStatus | undefined, isOpen: boolean): End | undefined {
  if (status?.__typename === 'CompletedTransactionStatus') return 'completed';
  if (status?.__typename === 'CanceledTransactionStatus') return 'canceled';
  // The server has told that there is no such session.
  return status || isOpen ? undefined : 'unknown';
}
