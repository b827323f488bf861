import { useIsFocused, useNavigation } from '@react-navigation/native';
import { EnergyTransactionStatus, EnergyType } from '@/api/schema/enums';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useToast } from '@/ui/toasts/useToast';
import { ActiveChargingSessionBanner } from '../charging/ActiveChargingSessionBanner';
import { useChargingTransactionStatusPolling } from '../charging/useChargingTransactionStatusPolling';
import { useFindFuelling } from '../fuelling/useFindFuelling';
import { useHandleGetFuellingTransactionStatus } from '../fuelling/useHandleGetFuellingTransactionStatus';
import { SessionBanner } from '../session/SessionBanner';
import { useLostStart } from '../session/useLostStart';
import type { EnergyTransaction, UnansweredStart } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';

/**
 * The session that this device has begun, also when the app was closed meanwhile. A press leads back into it; once it
 * has ended, what it came to opens by itself.
 */
export function RunningSession() {
  const { currentTransaction } = useCurrentEnergyTransaction();
  // The session's own screen, which lies over the map, follows it too.
  const isInFront = useIsFocused();
  if (!isInFront) return null;
  if (!currentTransaction) return <LostSession />;
  const Session = currentTransaction.energyType === EnergyType.Fuel ? Fuelling : Charging;
  return <Session key={currentTransaction.transactionId} {...currentTransaction} />;
}

type Place = Pick<EnergyTransaction, 'energyStationId' | 'energyType'>;

/** The session's screen knows itself on which page the session stands. */
function useOpenSession({ energyStationId, energyType }: Place) {
  const navigation = useNavigation();
  const params = { energyStationId };
  return () =>
    energyType === EnergyType.Fuel
      ? navigation.navigate('FUELLING_V1_NAVIGATOR', { screen: 'FUELLING_SESSION_SCREEN', params })
      : navigation.navigate('CHARGING_NAVIGATOR', { screen: 'CHARGING_SESSION_SCREEN', params });
}

function Charging(place: EnergyTransaction) {
  const { t } = useTranslation();
  const open = useOpenSession(place);
  const { transactionStatus } = useChargingTransactionStatusPolling();
  useFrontEffect(transactionStatus?.__typename === 'CompletedTransactionStatus', open);

  if (transactionStatus?.__typename === 'InProgressTransactionStatus')
    return <ActiveChargingSessionBanner chargingTransaction={transactionStatus} onPress={open} />;
  const isWaiting = transactionStatus?.__typename === 'ReadyToStartTransactionStatus';
  return (
    <SessionBanner
      icon="FuelCarCharging"
      title={t(
        `EnergyStationFinder.ChargingSession.${isWaiting ? 'Session.ReadyToStart.Title' : 'Title'}`,
      )}
      onPress={open}
    />
  );
}

function Fuelling(place: EnergyTransaction) {
  const { t } = useTranslation();
  const open = useOpenSession(place);
  const { fuellingTransactionStatus } = useHandleGetFuellingTransactionStatus();
  const status = fuellingTransactionStatus?.transactionStatus;
  useFrontEffect(fuellingTransactionStatus?.__typename === 'FuelCompletedTransactionStatus', open);

  return (
    <SessionBanner
      icon="LogoMinimalPetrava24"
      title={t(`Profile.Fuelling.Transaction.${getTitle(status)}`)}
      onPress={open}
    />
  );
}

function getTitle(status?: EnergyTransactionStatus) {
  if (!status) return 'FeatureTitle';
  return status === EnergyTransactionStatus.ReadyToStart ? 'StartTitle' : 'StartedTitle';
}

function LostSession() {
  const lost = useLostStart();
  return lost && <PerhapsRunning {...lost} />;
}

/**
 * The way to a pump or plug that may have begun. What has become of a fuelling the server tells; a charging is found by
 * whoever starts at that plug again.
 */
function PerhapsRunning(lost: UnansweredStart) {
  const { activatedSocketLabel: label, ...place } = lost;
  const { t } = useTranslation();
  const isFuel = place.energyType === EnergyType.Fuel;
  const openSession = useOpenSession(place);
  const findLostFuelling = useFindLostFuelling();
  const open = () => (isFuel ? void findLostFuelling(lost, openSession) : openSession());
  return (
    <SessionBanner
      icon={isFuel ? 'LogoMinimalPetrava24' : 'FuelCarCharging'}
      title={
        isFuel
          ? t('Profile.Fuelling.Transaction.InDoubt.AlertTitle', { pumpNumber: label })
          : t('EnergyStationFinder.ChargingSession.Session.StartInDoubt.Title', {
              plugLabel: label,
            })
      }
      time={t('EnergyStationFinder.SessionInDoubt.Check')}
      onPress={open}
    />
  );
}

function useFindLostFuelling() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const setUserError = useSetUserError();
  const showOutcome = useShowOutcome();
  const { performOnline } = useOfflineToast();
  const { findUntilKnown } = useFindFuelling();
  const { setCurrentTransaction, setUnansweredStart } = useCurrentEnergyTransaction();

  const find = useOneAtATime(async (lost: UnansweredStart, openSession: () => void) => {
    const tracking = { topic: 'looking for a lost fuelling' };
    try {
      const found = await findUntilKnown(lost);
      // Who has left the map may have begun anew.
      showOutcome(() => {
        if (found) {
          setCurrentTransaction(found);
          openSession();
          return;
        }
        setUnansweredStart(null);
        const pumpNumber = lost.activatedSocketLabel;
        showToast({ text: t('Profile.Fuelling.Transaction.NotStarted', { pumpNumber }), tracking });
      });
    } catch (error) {
      setUserError({ error, tracking, retryAction: () => void find(lost, openSession) });
    }
  });
  return (lost: UnansweredStart, openSession: () => void) =>
    performOnline({ onSuccess: () => find(lost, openSession) });
}
