import { type QueryClient, type QueryKey, useQueryClient } from '@tanstack/react-query';
import type { CustomerPreferencesQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import { updateCustomerPreferenceDocument } from '../operations';
import { PREFERENCES_KEYS } from './preferencesKeys';

type Change = { code: string; value: string; onSuccess?: () => void };

/** Of changes on their way. */
export const UPDATE_CUSTOMER_PREFERENCE_KEY = createQueryKey({ name: 'updateCustomerPreference' });

/**
 * Changes one of the values that the server keeps for the customer, such as the preferred store. It shows at once
 * in the cached answer named here. Without a connection it is refused rather than kept waiting.
 */
export function useUpdateCustomerPreference({
  cacheQueryKey = PREFERENCES_KEYS.customerPreferences,
}: { cacheQueryKey?: QueryKey } = {}) {
  const queryClient = useQueryClient();
  const setUserError = useSetUserError();
  const { mutate } = useCreateMutation({
    document: updateCustomerPreferenceDocument,
    mutationKey: UPDATE_CUSTOMER_PREFERENCE_KEY,
    networkMode: 'always',
    getVariables: ({ code, value }: Change) => ({
      code,
      value,
      technicalContext: { appSignature: getTechnicalContext() },
    }),
    onMutate: async ({ code, value }) => {
      await queryClient.cancelQueries({ queryKey: cacheQueryKey });
      const previous = read(queryClient, cacheQueryKey, code);
      write(queryClient, cacheQueryKey, code, value);
      return { previous };
    },
    onSuccess: (_answer, { onSuccess }) => {
      void queryClient.invalidateQueries({ queryKey: cacheQueryKey });
      onSuccess?.();
    },
    onError: (error, change, context) => {
      // A later change stands: only what this one has written is taken back.
      if (read(queryClient, cacheQueryKey, change.code) === change.value)
        write(queryClient, cacheQueryKey, change.code, context?.previous);
      setUserError({ error, retryAction: () => mutate(change) });
    },
  });
  return mutate as (change: Change) => void;
}

const read = (client: QueryClient, key: QueryKey, code: string) =>
  client
    .getQueryData<CustomerPreferencesQuery>(key)
    ?.customerPreferences?.find((preference) => preference.code === code)?.value;

/** A new customer's answer has no entry yet: it is added. Without a value the entry goes. */
function write(client: QueryClient, key: QueryKey, code: string, value: string | null | undefined) {
  client.setQueryData<CustomerPreferencesQuery>(key, (answer) => {
    if (!answer?.customerPreferences) return answer;
    const others = answer.customerPreferences.filter((preference) => preference.code !== code);
    return {
      ...answer,
      customerPreferences: value === undefined ? others : [...others, { code, value }],
    };
  });
}
