/*
 * Opens the map where onboarding is enabled and the fuelling page elsewhere, without asking for
 * the customer's status.
 */
import { useNavigation } from '@react-navigation/native';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    FUELLING_HOMEPAGE_SCREEN: { startFuelling?: boolean } | undefined;
  }
}

/** The way to fuel and charge. */
export function useNavigateToMobility({ startFuelling = false } = {}) {
  const navigation = useNavigation();
  return {
    handleNavigateToEnergyStations() {
      // The flag is read at the press, not at render. `startFuelling` travels only with the
      // fuelling page; the map doesn't get it.
      if (isMobilityEnabled().hasMobilityOnboardingEnabled) {
        navigation.navigate('MODAL_NAVIGATOR', { screen: 'MODAL_ENERGY_STATION_NAVIGATOR' });
      } else {
        navigation.navigate('FUELLING_NAVIGATOR', {
          screen: 'FUELLING_HOMEPAGE_SCREEN',
          params: { startFuelling },
        });
      }
    },
  };
}
