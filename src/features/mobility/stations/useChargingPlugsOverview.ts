import type { GetChargingPlugsOverviewQuery } from '@/api/schema';
import { EnergyType } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsChargingTransactionMocked } from '@/app/configuration/useDebug';
import { getChargingPlugsOverviewDocument } from '../operations';
import { MOBILITY_ENERGY_STATIONS_KEYS } from './queryKeys';

type Details = GetChargingPlugsOverviewQuery['energyStationDetails'];

/** A plug of the operator's simulator, for developers who charge at their desk. */
export const mockedStartChargingTransactionIds = { plugId: '407619', energyStationId: '180349' };

/** The plugs of a charging location, from which the customer chooses one. */
export function useChargingPlugsOverview({
  energyStationId,
  errorMessage,
}: {
  energyStationId?: string;
  errorMessage: string;
}) {
  const isMocked = useIsChargingTransactionMocked();
  const stationId = isMocked ? mockedStartChargingTransactionIds.energyStationId : energyStationId;
  const query = useCreateQuery({
    document: getChargingPlugsOverviewDocument,
    queryKey: MOBILITY_ENERGY_STATIONS_KEYS.energyStationChargingDetails,
    variables: { id: Number(stationId), energyType: EnergyType.Charge },
    enabled: Boolean(energyStationId),
    // A minute ago another car may have stood there.
    staleTime: 0,
    meta: {
      isPassing: true,
      error: new APIError({
        message: errorMessage,
        tracking: { topic: 'something went wrong while fetching the energy station summary' },
        withUserFeedback: true,
      }),
    },
  });
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  const details = data?.energyStationDetails ?? null;
  return {
    isLoading,
    isError,
    retry: refetch,
    energyStationDetails: isMocked ? withSimulatedPlugs(details) : details,
  };
}

/** All of them stand for the simulated one: when that is taken, none can be chosen. */
function withSimulatedPlugs(details: Details | null): Details | null {
  if (details?.__typename !== 'ChargingLocationDetails') return details;
  const isSimulatorFree = details.plugs?.some(
    ({ id, isAvailable }) => id === mockedStartChargingTransactionIds.plugId && isAvailable,
  );
  const plugs = (details.plugs ?? []).map((plug) => ({
    ...plug,
    isAvailable: Boolean(plug.isAvailable && isSimulatorFree),
  }));
  return { ...details, plugs };
}
