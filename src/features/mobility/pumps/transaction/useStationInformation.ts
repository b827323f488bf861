import { keepPreviousData } from '@tanstack/react-query';
import type { GetStationInformationQuery } from '@/api/schema';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useRequest } from '@/app/cache/useRequest';
import { useMockFuellingLocation } from '@/app/configuration/useDebug';
import type { Position } from '@/platform/position';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { getStationInformationDocument } from '../../operations';

type StationInformation = NonNullable<GetStationInformationQuery['stationInformation']>;

export type StationLocation = NonNullable<StationInformation['location']>;

export type FuellingPump = NonNullable<StationInformation['pumpList']>[number];

/** Where developers can pretend to stand. */
const FUELLING_MOCK_STATIONS = {
  HarvelMockedStation: { latitude: 50.72713, longitude: 4.21738 },
  Velmoor: { latitude: 50.72766, longitude: 4.22067 },
};

/** The station at which the customer stands, with its pumps. The server alone decides how near that is. */
export function useStationInformation(currentLocation: Position | null) {
  const mock = useMockFuellingLocation();
  const findPlace = (position: Position | null) => {
    const { latitude, longitude } = (mock && FUELLING_MOCK_STATIONS[mock]) ??
      position ?? { latitude: 0, longitude: 0 };
    return { latitude, longitude };
  };
  const ask = useRequest(getStationInformationDocument);
  const query = useCreateQuery({
    document: getStationInformationDocument,
    queryKey: MOBILITY_FUELING_KEYS.stationInformation,
    variables: findPlace(currentLocation),
    enabled: currentLocation !== null,
    // Two steps along the car make another position, but no other station.
    placeholderData: keepPreviousData,
    meta: { isPassing: true },
  });
  const { location, pumpList } = query.data?.stationInformation ?? {};
  return {
    location,
    pumps: pumpList ?? [],
    isNearStation: Boolean(location?.locationId),
    isFetching: query.isFetching,
    ...getAnswerState(query),
    /** Asked anew: what shows may be of where the customer was. */
    async isAtStation(position: Position, locationId: string) {
      const { stationInformation } = await ask(findPlace(position));
      return stationInformation?.location?.locationId === locationId;
    },
  };
}
