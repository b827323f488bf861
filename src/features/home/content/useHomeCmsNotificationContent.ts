import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY, TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { getAEMHomescreenNotificationContentDocument } from '../operations';
import { DYNAMIC_HOMESCREEN_KEYS } from './queryKeys';

/** What we want to tell every customer right now, or null. */
export function useHomeCmsNotificationContent() {
  const { data } = useCreateQuery({
    document: getAEMHomescreenNotificationContentDocument,
    queryKey: DYNAMIC_HOMESCREEN_KEYS.aemHomescreenNotificationContent,
    staleTime: TIME_ONE_MINUTE,
    // Kept for the next start, where it would otherwise push the screen down when it comes.
    gcTime: TIME_ONE_DAY,
  });
  return data?.AEMHomescreenContent?.notification ?? null;
}
