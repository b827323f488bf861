import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { EnergyType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import type { Step } from '@/ui/steps/HorizontalStepper';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { SessionStation } from '../session/SessionStation';
import { findFirstStep, SessionStepper } from '../session/SessionStepper';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { useChargingPlugsOverview } from '../stations/useChargingPlugsOverview';
import { ChargingStep } from './chargingRoutes';
import { ChargingSessionStepCharging } from './ChargingSessionStepCharging';
import { ChargingSessionStepConfirmation } from './ChargingSessionStepConfirmation';
import { ChargingSessionStepPlugSelection } from './ChargingSessionStepPlugSelection';
import { useChargingTransactionStatusPolling } from './useChargingTransactionStatusPolling';
import { useCompletedCharging } from './useCompletedCharging';

/** One charging session, from the choice of a plug to what it came to. */
export function ChargingSessionScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'CHARGING_SESSION_SCREEN'>>();
  const { energyStationId, connectorType, chargingStep, retryOnStopTransactionError } = params;
  const { energyStationDetails, isError, retry } = useChargingPlugsOverview({
    energyStationId: String(energyStationId),
    errorMessage: t('errors:EnergyStationFinder.EnergyStations.RequestFailed'),
  });
  const station =
    energyStationDetails?.__typename === 'ChargingLocationDetails' ? energyStationDetails : null;
  const { transactionStatus, activateFastPolling } = useChargingTransactionStatusPolling();
  const completed = useCompletedCharging(transactionStatus);
  const { currentTransaction } = useCurrentEnergyTransaction();
  const isOpen = currentTransaction?.energyType === EnergyType.Charge;

  const waiting = isError ? <FailureState onRetry={retry} /> : <ActivityIndicator />;
  // What runs can be stopped without knowing where it does, and what it came to can be read.
  if (!station && !isOpen && !completed) return waiting;

  const operatorName = station || isError ? (station?.operatorName ?? null) : undefined;
  const steps = new Map<number, Step>([
    [
      ChargingStep.PlugSelection,
      {
        title: t('EnergyStationFinder.ChargingSession.PlugSelection.PageTitle'),
        renderStep: ({ onPressNextStep }) =>
          station ? (
            <ChargingSessionStepPlugSelection
              energyStationId={energyStationId}
              energyStationDetails={station}
              connectorTypeToFilterOn={connectorType}
              onNext={onPressNextStep}
            />
          ) : (
            waiting
          ),
      },
    ],
    [
      ChargingStep.Charging,
      {
        title: t('EnergyStationFinder.ChargingSession.Session.PageTitle'),
        renderStep: ({ stepIndex, onPressNextStep, onPressElement }) => (
          <ChargingSessionStepCharging
            energyStationId={energyStationId}
            connectorType={connectorType}
            operatorName={operatorName}
            transactionStatus={transactionStatus}
            retryOnStopTransactionError={retryOnStopTransactionError === true}
            onStopTransaction={activateFastPolling}
            onTransactionCompleted={onPressNextStep}
            goToPlugSelectionStep={() => onPressElement(stepIndex - 1)}
          />
        ),
      },
    ],
    [
      ChargingStep.Confirmation,
      {
        title: t('EnergyStationFinder.ChargingSession.Confirmation.PageTitle'),
        renderStep: () => (
          <ChargingSessionStepConfirmation operatorName={operatorName} completed={completed} />
        ),
      },
    ],
  ]);
  const initialStep = findFirstStep({
    isOpen,
    hasEnded: transactionStatus?.__typename === 'CompletedTransactionStatus',
    wanted: completed ? ChargingStep.Confirmation : chargingStep,
  });
  return (
    <View style={styles.screen}>
      {station && (
        <SessionStation
          storeName={operatorName}
          storeLogo={station.isPetravaChargingLocation ? 'ShopPetrava24' : 'FuelCharging'}
          address={station.address?.formatted}
        />
      )}
      <SessionStepper steps={steps} initialStep={initialStep} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
