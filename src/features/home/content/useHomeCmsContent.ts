/*
 * Asks for the editors' home screen content and hands out the part below the root of the answer,
 * with a day as its stale time.
 */
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { MAX_GCTIME, TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { getAEMHomescreenContentDocument } from '../operations';
import { DYNAMIC_HOMESCREEN_KEYS } from './queryKeys';

/** What editors have put on the home screen. */
export function useHomeCmsContent() {
  const { data } = useCreateQuery({
    document: getAEMHomescreenContentDocument,
    queryKey: DYNAMIC_HOMESCREEN_KEYS.aemHomescreenContent,
    staleTime: TIME_ONE_DAY,
    gcTime: MAX_GCTIME,
  });
  // Undefined as long as there is no data, so callers have to allow for that.
  return data?.AEMHomescreenContent;
}
