import type { GetFavoriteIdsQuery } from '@/api/schema';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { getFavoriteIdsDocument } from '../operations';
import { FAVORITES_KEYS } from './queryKeys';

/** The one list from which every heart in the app is drawn. Each reader selects its own value. */
export function useFavoriteProductIdsQuery<Selected>(
  select: (data: GetFavoriteIdsQuery) => Selected,
) {
  const isOn = useFeatureFlag('favorites');
  const isRegistered = useIsUserRegistered();
  return useCreateQuery({
    document: getFavoriteIdsDocument,
    queryKey: FAVORITES_KEYS.favoriteIds,
    select,
    enabled: isOn && isRegistered,
    staleTime: freshInThisRun(5 * TIME_ONE_MINUTE),
    // A heart can't say that nobody knows: it would look as if nothing were marked.
    retry: 3,
  });
}
