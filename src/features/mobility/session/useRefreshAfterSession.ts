import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { refreshAfterPayment } from '@/features/payment';
import { MOBILITY_TRANSACTIONS_HISTORY_KEYS } from '../history/queryKeys';

/** For the screen that tells what a session came to: whoever goes on from there finds it in all lists, and in the balance. */
export function useRefreshAfterSession(): void {
  const client = useQueryClient();
  useEffect(() => {
    refreshAfterPayment(client);
    for (const queryKey of Object.values(MOBILITY_TRANSACTIONS_HISTORY_KEYS))
      void client.invalidateQueries({ queryKey });
  }, [client]);
}
