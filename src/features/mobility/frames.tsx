import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { NavHeader } from '@/navigation/header/NavHeader';
import type { Frame } from '@/navigation/registry';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { useInitialRouteForMobility } from './activation/useInitialRouteForMobility';
import { MobilityFrame } from './MobilityFrame';
import { useHasHydrated } from './state/mobilityStore';

/** The map and all that opens from it. Where it begins is decided once: later answers don't move the customer. */
export const EnergyStationFrame: Frame = ({ Stack }) => (
  <MobilityFrame>
    <EnergyStationStack Stack={Stack} />
  </MobilityFrame>
);

function EnergyStationStack({ Stack }: ComponentProps<Frame>) {
  const { params } = useRoute<RouteProp<RouteParameters, 'MODAL_ENERGY_STATION_NAVIGATOR'>>();
  const { isLoading, initialRoute } = useInitialRouteForMobility();
  const isRestored = useHasHydrated();
  const [beginning, setBeginning] = useState<typeof initialRoute>();

  if (!beginning) {
    if (!isLoading && isRestored) setBeginning(initialRoute);
    return (
      <>
        {/* Whoever doesn’t want to wait for the answers can leave. */}
        <NavHeader options={{}} divider={false} />
        <ActivityIndicator />
      </>
    );
  }
  const energyType = params && 'energyType' in params ? params.energyType : undefined;
  return (
    <Stack
      initialRoute={beginning}
      parameters={energyType ? { ENERGY_STATION_FINDER_SCREEN: { energyType } } : undefined}
    />
  );
}

/** For the set-up, and for what the customer has fuelled and charged. */
export const PersonalMobilityFrame: Frame = ({ Stack }) => (
  <MobilityFrame guardTexts="Mobility">
    <Stack />
  </MobilityFrame>
);

export const FuellingFrame: Frame = ({ Stack }) => (
  <MobilityFrame
    guardTexts={isMobilityEnabled().hasChargingSessionEnabled ? 'Mobility' : 'Fueling'}
  >
    <Stack />
  </MobilityFrame>
);

export const ChargingFrame: Frame = ({ Stack }) => (
  <MobilityFrame guardTexts="Charging">
    <Stack />
  </MobilityFrame>
);
