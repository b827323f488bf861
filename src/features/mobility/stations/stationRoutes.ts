import type { ChargingConnectorType } from '@/api/schema/enums';
import type { Coordinate } from '@/platform/map/mapTypes';
import type { ConnectorGroup } from './station';
import type { Distance } from './useDistance';

type Place = {
  coordinates?: Coordinate | null;
  /** As the map knows it, until the page has looked itself. */
  distance?: Distance;
};

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    FUELLING_STATION_DETAILS: Place & { fuelStationId: string };
    CHARGING_CONNECTOR_DETAIL_SCREEN: Place & {
      energyStationId: string;
      connectorType: ChargingConnectorType | null;
      /** Tells groups of one type apart. */
      power?: ConnectorGroup['power'];
    };
  }
}
