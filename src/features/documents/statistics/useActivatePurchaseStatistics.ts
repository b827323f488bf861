import { useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { useSetUserError } from '@/app/store/useUserError';
import { Analytics } from '@/identity/analytics/analytics';
import {
  activatePurchaseStatisticsDocument,
  getPurchaseStatisticsActivationStatusDocument,
} from '../operations';
import { PURCHASE_STATISTICS_KEYS } from './queryKeys';

/** The customer allows that purchases are looked at. Gives the server's answer, or nothing after a failure. */
export function useActivatePurchaseStatistics() {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const activate = useRequest(activatePurchaseStatisticsDocument);
  const readStatus = useRequest(getPurchaseStatisticsActivationStatusDocument);
  const status = { queryKey: PURCHASE_STATISTICS_KEYS.purchaseStatisticsActivationStatus };

  const { mutateAsync, isPending } = useMutation({
    mutationFn: () =>
      doOnce(
        async () => (await activate({})).activatePurchaseStatistics === true,
        async () => (await readStatus({})).purchaseStatisticsActivationStatus || undefined,
      ),
    onMutate: () => client.cancelQueries(status),
    onSuccess: (isAccepted) =>
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: `click: statistics consent ${isAccepted ? 'accepted' : 'rejected'}`,
      }),
    onSettled: () => client.invalidateQueries(status),
  });

  async function activatePurchaseStatistics(): Promise<boolean | undefined> {
    try {
      return await mutateAsync();
    } catch (error) {
      setUserError({ error, retryAction: () => void activatePurchaseStatistics() });
      return undefined;
    }
  }
  return { isActivatingPurchaseStatistics: isPending, activatePurchaseStatistics };
}
