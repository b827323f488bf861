import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { EnergyType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import type { Step } from '@/ui/steps/HorizontalStepper';
import { SessionStation } from '../session/SessionStation';
import { findFirstStep, SessionStepper } from '../session/SessionStepper';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { FuellingStep } from './fuellingRoutes';
import { FuellingSessionStepConfirmation } from './FuellingSessionStepConfirmation';
import { FuellingSessionStepFuelling } from './FuellingSessionStepFuelling';
import { FuellingSessionStepPumpSelection } from './FuellingSessionStepPumpSelection';
import { useFuellingPumpsOverview } from './useFuellingPumpsOverview';

/** One fuelling, from the choice of a pump to what it came to. */
export function FuellingSessionScreen() {
  const { t } = useTranslation();
  const { energyStationId, fuellingStep } =
    useRoute<RouteProp<RouteParameters, 'FUELLING_SESSION_SCREEN'>>().params;
  const {
    energyStationDetails: station,
    isError,
    retry,
  } = useFuellingPumpsOverview({
    energyStationId,
    errorMessage: t('errors:EnergyStationFinder.EnergyStations.RequestFailed'),
  });
  const { currentTransaction, currentCompletedTransactionStatus } = useCurrentEnergyTransaction();
  const isOpen = currentTransaction?.energyType === EnergyType.Fuel;

  const waiting = isError ? <FailureState onRetry={retry} /> : <ActivityIndicator />;
  // What runs can be followed without knowing where it does.
  if (!station && !isOpen) return waiting;

  const steps = new Map<number, Step>([
    [
      FuellingStep.PumpSelection,
      {
        title: t('Profile.Fuelling.Transaction.Step.Pump'),
        renderStep: ({ onPressNextStep }) =>
          station ? (
            <FuellingSessionStepPumpSelection
              energyStationId={energyStationId}
              energyStationDetails={station}
              onNext={onPressNextStep}
            />
          ) : (
            waiting
          ),
      },
    ],
    [
      FuellingStep.Fuelling,
      {
        title: t('Profile.Fuelling.Transaction.Step.Fuelling'),
        renderStep: ({ stepIndex, onPressNextStep, onPressElement }) => (
          <FuellingSessionStepFuelling
            onTransactionCompleted={onPressNextStep}
            onCancelled={() => onPressElement(stepIndex - 1)}
          />
        ),
      },
    ],
    [
      FuellingStep.Confirmation,
      {
        title: t('Profile.Fuelling.Transaction.Step.Confirmation'),
        renderStep: () => <FuellingSessionStepConfirmation />,
      },
    ],
  ]);
  const initialStep = findFirstStep({
    isOpen,
    hasEnded: currentCompletedTransactionStatus !== null,
    wanted: fuellingStep,
  });
  return (
    <View style={styles.screen}>
      {station && (
        <SessionStation
          storeName={station.name}
          storeLogo="ShopPetrava24"
          address={station.address?.formatted}
        />
      )}
      <SessionStepper steps={steps} initialStep={initialStep} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
