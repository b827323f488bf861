import { EnergyType } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getFuellingPumpsOverviewDocument } from '../operations';
import { MOBILITY_ENERGY_STATIONS_KEYS } from '../stations/queryKeys';

type Options = { energyStationId?: string; errorMessage: string };

/** The pumps of a petrol station, from which the customer chooses one. */
export function useFuellingPumpsOverview({ energyStationId, errorMessage }: Options) {
  const query = useCreateQuery({
    document: getFuellingPumpsOverviewDocument,
    queryKey: MOBILITY_ENERGY_STATIONS_KEYS.energyStationFuelDetails,
    variables: { id: Number(energyStationId), energyType: EnergyType.Fuel },
    enabled: Boolean(energyStationId),
    meta: {
      error: new APIError({
        message: errorMessage,
        tracking: { topic: 'something went wrong while fetching the energy station summary' },
        withUserFeedback: true,
      }),
    },
  });
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  const details = data?.energyStationDetails;
  return {
    isLoading,
    isError,
    retry: refetch,
    energyStationDetails: details?.__typename === 'FuelLocationDetails' ? details : null,
  };
}
