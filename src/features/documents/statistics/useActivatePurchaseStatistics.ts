import { useMutation } from '@tanstack/react-query';
import { useSetUserError } from '@/app/store/useUserError';
import { Analytics } from '@/identity/analytics/analytics';
import { allowStatistics } from './allowStatistics';

/** Gives the server's answer, or nothing after a failure, of which the customer hears. */
export function useActivatePurchaseStatistics() {
  const setUserError = useSetUserError();
  const { mutateAsync, isPending } = useMutation({
    mutationFn: () => allowStatistics(),
    onSuccess: (isAccepted) =>
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: `click: statistics consent ${isAccepted ? 'accepted' : 'rejected'}`,
      }),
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
