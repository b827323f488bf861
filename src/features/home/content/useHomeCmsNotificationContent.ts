import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { getAEMHomescreenNotificationContentDocument } from '../operations';
import { DYNAMIC_HOMESCREEN_KEYS } from './queryKeys';

/** What we want to tell every customer right now, or null. */
export function useHomeCmsNotificationContent() {
  const { data } = useCreateQuery({
    document: getAEMHomescreenNotificationContentDocument,
    queryKey: DYNAMIC_HOMESCREEN_KEYS.aemHomescreenNotificationContent,
    staleTime: TIME_ONE_MINUTE,
    gcTime: TIME_ONE_MINUTE,
  });
  return data?.AEMHomescreenContent?.notification ?? null;
}
