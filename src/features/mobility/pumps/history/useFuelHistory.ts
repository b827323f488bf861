/*
 * Fetches the fuel history once the profile is complete, and gives it as two mapped lists together
 * with the state of the query. Both lists are empty while there is no answer.
 */
import { useMemo } from 'react';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsUserProfileComplete } from '@/features/profile';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { getFuelHistoryDocument } from '../../operations';
import { mapFuellingModelToData, toFuelHistorySection } from './fuelHistoryItem';

/**
 * One object for all renders, as it has no translated message that would need a hook.
 */
const error = new APIError({ withUserFeedback: true });

/** All fuellings by month, and the last few of them. */
export function useFuelHistory() {
  const query = useCreateQuery({
    document: getFuelHistoryDocument,
    queryKey: MOBILITY_FUELING_KEYS.fuelHistory,
    enabled: useIsUserProfileComplete(),
    // A session may just have ended.
    staleTime: 0,
    meta: { error },
  });
  const answer = query.data?.fuelHistory;
  // Mapping makes new objects, so it is tied to the answer. Without that, each render would hand
  // new items to FuellingHistoryItem, and its memo would spare nothing.
  const history = useMemo(
    () => ({
      fuelHistory: (answer?.dataPerMonth ?? []).map(toFuelHistorySection),
      recentHistory: (answer?.recentHistory ?? []).map(mapFuellingModelToData),
    }),
    [answer],
  );
  return { ...history, ...getAnswerState(query) };
}
