import { useNavigation } from '@react-navigation/native';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useIsEmailConfirmed } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useMobilityFunction } from './useMobilityFunction';

/**
 * The way from the profile to fuelling and charging: to what is missing, or to the overview. It asks the server how
 * things stand, so screens that only open the map take `useNavigateToMobility`.
 */
export function useNavigateToMobilitySetup() {
  const navigation = useNavigation();
  const isRegistered = useIsUserRegistered();
  const isEmailConfirmed = useIsEmailConfirmed();
  const mobility = useMobilityFunction();

  const handleNavigateToMobilitySetup = () => {
    const { hasMobilityOnboardingEnabled, hasMobilityTransactionsHistoryEnabled } =
      isMobilityEnabled();
    const canSetUp =
      !mobility.isLoading &&
      !mobility.hasFailed &&
      !mobility.hasMobilitySetup &&
      isRegistered &&
      isEmailConfirmed &&
      hasMobilityOnboardingEnabled;
    if (canSetUp) {
      if (mobility.paymentSetup.isWaiting || mobility.isWaitingForMobilityActivation) {
        void mobility.handleMobilityActivation();
      } else {
        navigation.navigate('MODAL_NAVIGATOR', { screen: 'MODAL_ENERGY_STATION_NAVIGATOR' });
      }
    } else if (hasMobilityTransactionsHistoryEnabled) {
      navigation.navigate('MOBILITY_OVERVIEW_NAVIGATOR', { screen: 'MOBILITY_OVERVIEW_SCREEN' });
    } else {
      navigation.navigate('FUELLING_NAVIGATOR', { screen: 'FUELLING_HOMEPAGE_SCREEN' });
    }
  };
  return { handleNavigateToMobilitySetup };
}
