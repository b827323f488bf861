import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { EnergyType } from '@/api/schema/enums';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import type { RouteParameters } from '@/navigation/routeParameters';
import type { Region } from '@/platform/map/mapTypes';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import { useMobilityStore } from '../state/mobilityStore';
import type { Station } from '../stations/station';
import { useDistance, useOwnLocation } from '../stations/useDistance';
import { useEnergyStations } from '../stations/useEnergyStations';
import { EnergyStationBottomsheet } from './EnergyStationBottomsheet';
import { EnergyStationsMap } from './EnergyStationsMap';
import { trackEnergyStationClickOnMapview } from './finderEvents';
import { RunningSession } from './RunningSession';
import { useEnergyStationFinderHeader } from './useEnergyStationFinderHeader';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** "Fuel" or "Charge"; links may say anything. */
    ENERGY_STATION_FINDER_SCREEN: { energyType?: string } | undefined;
  }
}

/** Of a sheet that hasn't been measured yet. */
const USUAL_SHEET_HEIGHT = 280;

/** The map of petrol stations and charging points, from which sessions begin. */
export function EnergyStationFinderScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  useEnergyStationFinderHeader();
  const energyType = useEnergyTypeOfMap();
  const { location, getLocation } = useOwnLocation();
  const [region, setRegion] = useState<Region>();
  const [sheetHeight, setSheetHeight] = useState(0);
  const { energyStations, isLoading, isMissing } = useEnergyStations({
    location: region,
    energyType,
    errorMessage: t('errors:EnergyStationFinder.EnergyStations.RequestFailed'),
  });

  const [selected, setSelected] = useState<{ station: Station; on: EnergyType }>();
  const selectedStation = selected?.on === energyType ? selected.station : undefined;
  const select = useCallback(
    (station?: Station) => {
      setSelected(station && { station, on: energyType });
      if (!station) return;
      trackEnergyStationClickOnMapview(station);
      // Who has driven up with the map open can start there.
      void getLocation();
    },
    [energyType, getLocation],
  );
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  const distance = useDistance(location, selectedStation?.geoCoordinates);

  return (
    <Profiler
      name="ENERGY_STATION_FINDER_SCREEN"
      interactive={!isLoading}
      updateProps={{ energyStations, isLoading }}
    >
      <View style={styles.screen}>
        <RunningSession />
        {isMissing && isOffline && (
          // With the connection they come by themselves.
          <MessageListItem
            iconSource="FunctionalNoConnection"
            title={t('errors:GlobalErrorScreen.NoInternet.HeroMessage')}
          />
        )}
        <View style={styles.map}>
          <EnergyStationsMap
            stations={energyStations}
            isLoading={isLoading}
            location={location}
            onGetLocation={getLocation}
            onRegionChangeComplete={setRegion}
            selectedStation={selectedStation}
            onSelect={select}
            selectedPadding={sheetHeight || USUAL_SHEET_HEIGHT}
          />
          <EnergyStationBottomsheet
            selectedEnergyStation={selectedStation}
            distance={distance}
            onClose={select}
            onLayoutHeightChange={setSheetHeight}
          />
        </View>
      </View>
    </Profiler>
  );
}

const isEnergyType = (name: string): name is keyof typeof EnergyType =>
  Object.hasOwn(EnergyType, name);

/** What was chosen last, unless whoever opens the map names a type. */
function useEnergyTypeOfMap() {
  const { params } = useRoute<RouteProp<RouteParameters, 'ENERGY_STATION_FINDER_SCREEN'>>();
  const wanted = params?.energyType;
  const energyType = useMobilityStore((state) => state.energyFilterType);
  const setEnergyType = useMobilityStore((state) => state.setEnergyFilterType);
  const resetFilterIfNotAllowed = useMobilityStore((state) => state.resetFilterIfNotAllowed);
  useEffect(() => {
    if (wanted !== undefined && isEnergyType(wanted)) setEnergyType(EnergyType[wanted]);
    const { hasFuellingEnabled, hasChargingStationsEnabled } = isMobilityEnabled();
    resetFilterIfNotAllowed({ hasFuellingEnabled, hasChargingEnabled: hasChargingStationsEnabled });
  }, [wanted, setEnergyType, resetFilterIfNotAllowed]);
  return energyType;
}

const themedStyles = ThemedStyleSheet.create(() => ({
  screen: { flex: 1 },
  map: { flex: 1 },
}));
