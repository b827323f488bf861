import { useIsSending } from '@/app/cache/changes/wiring';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { SELECT_SHOP } from '../changes/selectShop';

/**
 * The tab changes with the press, the catalogue with the server's answer: until then it is that of the shop before.
 * Without a connection, which can take long to come back, nothing could be ordered from it.
 */
export function useIsChoosingShop(): boolean {
  const { isInternetReachable } = useInternetStatus();
  return useIsSending(SELECT_SHOP) && isInternetReachable;
}
