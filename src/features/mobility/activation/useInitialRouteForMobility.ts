import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useIsEmailConfirmed } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useMobilityFunction } from './useMobilityFunction';

/** Who could begin with fuelling and charging hears first what it is; all others, and who may have begun, see the map. */
export function useInitialRouteForMobility() {
  const isRegistered = useIsUserRegistered();
  const isEmailConfirmed = useIsEmailConfirmed();
  const mobility = useMobilityFunction();
  const mayHaveBegun =
    mobility.hasFailed ||
    mobility.hasMobilitySetup ||
    mobility.paymentSetup.isWaiting ||
    mobility.isWaitingForMobilityActivation;
  const canBegin =
    isRegistered && isEmailConfirmed && isMobilityEnabled().hasMobilityOnboardingEnabled;
  return {
    isLoading: mobility.isLoading,
    initialRoute:
      canBegin && !mayHaveBegun
        ? ('MOBILITY_ONBOARDING_NAVIGATOR' as const)
        : ('ENERGY_STATION_FINDER_SCREEN' as const),
  };
}
