import { useIsFocused, useNavigation } from '@react-navigation/native';
import { EnergyTransactionStatus, EnergyType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { ActiveChargingSessionBanner } from '../charging/ActiveChargingSessionBanner';
import { useChargingTransactionStatusPolling } from '../charging/useChargingTransactionStatusPolling';
import { useHandleGetFuellingTransactionStatus } from '../fuelling/useHandleGetFuellingTransactionStatus';
import { SessionBanner } from '../session/SessionBanner';
import type { EnergyTransaction } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';

/**
 * The session that this device has begun, also when the app was closed meanwhile. A press leads back into it; once it
 * has ended, what it came to opens by itself.
 */
export function RunningSession() {
  const { currentTransaction } = useCurrentEnergyTransaction();
  // The session's own screen, which lies over the map, follows it too.
  const isInFront = useIsFocused();
  if (!currentTransaction || !isInFront) return null;
  const Session = currentTransaction.energyType === EnergyType.Fuel ? Fuelling : Charging;
  return <Session key={currentTransaction.transactionId} {...currentTransaction} />;
}

// The session screens know themselves on which page the session stands.

function Charging({ energyStationId }: EnergyTransaction) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { transactionStatus } = useChargingTransactionStatusPolling();
  const open = () =>
    navigation.navigate('CHARGING_NAVIGATOR', {
      screen: 'CHARGING_SESSION_SCREEN',
      params: { energyStationId },
    });
  useFrontEffect(transactionStatus?.__typename === 'CompletedTransactionStatus', open);

  return transactionStatus?.__typename === 'InProgressTransactionStatus' ? (
    <ActiveChargingSessionBanner chargingTransaction={transactionStatus} onPress={open} />
  ) : (
    <SessionBanner
      icon="FuelCarCharging"
      title={t('EnergyStationFinder.ChargingSession.Session.ReadyToStart.Title')}
      onPress={open}
    />
  );
}

function Fuelling({ energyStationId }: EnergyTransaction) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { fuellingTransactionStatus } = useHandleGetFuellingTransactionStatus();
  const open = () =>
    navigation.navigate('FUELLING_V1_NAVIGATOR', {
      screen: 'FUELLING_SESSION_SCREEN',
      params: { energyStationId },
    });
  const isWaiting =
    fuellingTransactionStatus?.transactionStatus === EnergyTransactionStatus.ReadyToStart;
  useFrontEffect(fuellingTransactionStatus?.__typename === 'FuelCompletedTransactionStatus', open);

  return (
    <SessionBanner
      icon="LogoMinimalPetrava24"
      title={t(`Profile.Fuelling.Transaction.${isWaiting ? 'StartTitle' : 'StartedTitle'}`)}
      onPress={open}
    />
  );
}
