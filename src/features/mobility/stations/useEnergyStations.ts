import { keepPreviousData } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useStore } from 'zustand';
import type { EnergyType } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { truncateToDecimals } from '@/app/numbers/precision';
import type { Coordinate } from '@/platform/map/mapTypes';
import { getEnergyStationsDocument } from '../operations';
import { MOBILITY_ENERGY_STATIONS_KEYS } from './queryKeys';
import { rememberStations, stationDirectory } from './stationDirectory';

/** In metres, around the middle of the map. */
const SEARCH_RADIUS = 10_000;

type Options = {
  /** The middle of the map, once it is known. */
  location?: Coordinate;
  energyType: EnergyType;
  errorMessage: string;
};

/** The stations of one type: those around the middle of the map, and all that were seen before. */
export function useEnergyStations({ location, energyType, errorMessage }: Options) {
  // Cut, so that a small movement asks for nothing new.
  const latitude = truncateToDecimals(location?.latitude ?? 0);
  const longitude = truncateToDecimals(location?.longitude ?? 0);
  const query = useCreateQuery({
    document: getEnergyStationsDocument,
    queryKey: MOBILITY_ENERGY_STATIONS_KEYS.energyStations,
    variables: {
      latitude,
      longitude,
      searchRadius: SEARCH_RADIUS,
      filter: { energyType: [energyType] },
    },
    enabled: latitude !== 0 && longitude !== 0,
    placeholderData: keepPreviousData,
    meta: {
      isPassing: true,
      error: new APIError({
        message: errorMessage,
        tracking: { topic: 'something went wrong while fetching energy stations' },
        withUserFeedback: true,
      }),
    },
  });

  const answer = query.data?.energyStations;
  useEffect(() => {
    if (answer) rememberStations(answer);
  }, [answer]);

  const energyStations = useStore(stationDirectory, (directory) => directory[energyType]);
  const { isLoading, isError, refetch } = getAnswerState(query);
  const isEmpty = energyStations.length === 0;
  return {
    energyStations,
    isLoading: isLoading && isEmpty,
    isMissing: isError && isEmpty,
    /** Those around this place are on their way, or don't come, whatever was seen before. */
    isSearching: isLoading,
    hasFailed: isError,
    refetch,
  };
}
