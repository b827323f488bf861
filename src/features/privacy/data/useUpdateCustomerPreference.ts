import { useMutation } from '@tanstack/react-query';
import type { CustomerPreferencesQuery } from '@/api/schema';
import { createQueryKey, type QueryKeyOf } from '@/app/cache/queryKeys';
import { useSetUserError } from '@/app/store/useUserError';
import { setCustomerPreference } from './setCustomerPreference';

type Change = { code: string; value: string; onSuccess?: () => void };

/** Of changes on their way. */
export const UPDATE_CUSTOMER_PREFERENCE_KEY = createQueryKey({ name: 'updateCustomerPreference' });

/** Shows at once in the cached answer that is named here. Without a connection it is refused rather than kept waiting. */
export function useUpdateCustomerPreference(queryKey: QueryKeyOf<CustomerPreferencesQuery>) {
  const setUserError = useSetUserError();
  const { mutate } = useMutation({
    mutationKey: UPDATE_CUSTOMER_PREFERENCE_KEY,
    mutationFn: ({ code, value }: Change) =>
      setCustomerPreference({ queryKey, code, value }).answer,
    onSuccess: (_reply, { onSuccess }) => onSuccess?.(),
    onError: (error, change) => setUserError({ error, retryAction: () => mutate(change) }),
  });
  return mutate as (change: Change) => void;
}
