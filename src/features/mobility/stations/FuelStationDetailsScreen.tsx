/*
 * Shows one petrol station: its details, the services it offers and the button to start fuelling.
 * The id in the route params drives the query, while the coordinates and the distance come from
 * the params and not from the answer. An answer that holds no fuel station makes the screen leave
 * by itself; an error offers a retry instead. The products the server lists are translated into
 * features through FEATURES.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { EnergyType, PlaceFeatureType, ProductCodeType } from '@/api/schema/enums';
import { PlaceDetail } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { FuelStationActionButton } from './action/FuelStationActionButton';
import { StationPage } from './StationPage';
import { useEnergyStation } from './useEnergyStation';
import { type StationPlace, useOwnDistance } from './useDistance';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    FUELLING_STATION_DETAILS: StationPlace & { fuelStationId: string };
  }
}

/** What a petrol station sells, and the way there. */
export function FuelStationDetailsScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'FUELLING_STATION_DETAILS'>>();
  const { fuelStationId, coordinates } = params;
  const distance = useOwnDistance(params);
  const { energyStationDetails, isLoading, isError, refetch } = useEnergyStation({
    energyStationId: fuelStationId,
    energyType: EnergyType.Fuel,
  });
  // Narrows the answer to a fuel station; any other kind of location becomes null and ends up as
  // missing.
  const station =
    energyStationDetails?.__typename === 'FuelLocationDetails' ? energyStationDetails : null;
  // The name is known only after loading, so the title stays empty until then. The hook has to run
  // on every render and therefore stands before the early return.
  useNavTitle(station?.name ?? '');
  // Waits for a finished request without an error, so that neither loading nor a failure closes
  // the screen.
  const isMissing = !isLoading && !isError && !station;
  const leaveScreen = useLeaveScreen();
  useEffect(() => {
    if (isMissing) leaveScreen();
  }, [isMissing, leaveScreen]);

  // A station that is missing also gets the indicator, for the moment until the effect has left
  // the screen.
  if (!station) return isError ? <FailureState onRetry={refetch} /> : <ActivityIndicator />;
  // Unknown counts as not available. The one flag decides both how the place is shown and whether
  // the button can be pressed.
  const isAvailable = station.isAvailable ?? false;
  // The first feature is there whatever the station sells. A product without a code, or with one
  // that FEATURES lacks, becomes an empty list and disappears: Diesel, null and an unknown code
  // give YeltoAvailable and Diesel. The features serve as ids below, so a code that came twice
  // would give the same id twice.
  const features = [
    PlaceFeatureType.YeltoAvailable,
    // The server may sell what this app doesn't know.
    ...(station.products ?? []).flatMap(({ code }) => (code && FEATURES[code]) ?? []),
  ];
  return (
    <StationPage
      action={
        <FuelStationActionButton
          energyStationId={fuelStationId}
          distance={distance}
          isStationAvailable={isAvailable}
        />
      }
    >
      <PlaceDetail
        storeName={station.name}
        isActive={isAvailable}
        isCurrentlyOpen={isAvailable}
        coordinate={coordinates}
        storeLogo="ShopPetrava24"
        address={station.address?.formatted}
        distance={distance?.formatted}
      >
        <PlaceDetail.Features
          header={t('StoreAndStationFinder.Detail.SectionTitle.OtherServices')}
          features={features.map((feature) => ({ id: feature, placeFeatureType: feature }))}
        />
      </PlaceDetail>
    </StationPage>
  );
}

/**
 * The Record type demands an entry for each product code, so a code added to the enum fails type
 * checking until it gets a feature here.
 */
const FEATURES: Record<ProductCodeType, PlaceFeatureType> = {
  [ProductCodeType.AdBlue]: PlaceFeatureType.AdBlue,
  [ProductCodeType.TireInflationSystem]: PlaceFeatureType.TireInflationSystem,
  [ProductCodeType.Cng]: PlaceFeatureType.Cng,
  [ProductCodeType.Diesel]: PlaceFeatureType.Diesel,
  [ProductCodeType.Electricity]: PlaceFeatureType.PowerDc,
  [ProductCodeType.Euro98]: PlaceFeatureType.Euro98,
  [ProductCodeType.Euro95]: PlaceFeatureType.Euro95,
  [ProductCodeType.Hydrogen]: PlaceFeatureType.Hydrogen,
};
