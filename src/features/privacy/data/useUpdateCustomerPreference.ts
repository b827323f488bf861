import {
  type QueryClient,
  type QueryKey,
  useMutation,
  useQueryClient,
} from '@tanstack/react-query';
import type { CustomerPreferencesQuery } from '@/api/schema';
import { doOnce } from '@/app/cache/doOnce';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import { customerPreferencesDocument, updateCustomerPreferenceDocument } from '../operations';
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
  const send = useRequest(updateCustomerPreferenceDocument);
  const ask = useRequest(customerPreferencesDocument);
  const { mutate } = useMutation({
    mutationKey: UPDATE_CUSTOMER_PREFERENCE_KEY,
    networkMode: 'always',
    mutationFn: ({ code, value }: Change) =>
      doOnce<unknown>(
        () => send({ code, value, technicalContext: { appSignature: getTechnicalContext() } }),
        async () => (findValue(await ask({}), code) === value ? value : undefined),
      ),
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

const findValue = (answer: CustomerPreferencesQuery | undefined, code: string) =>
  answer?.customerPreferences?.find((preference) => preference.code === code)?.value;

const read = (client: QueryClient, key: QueryKey, code: string) =>
  findValue(client.getQueryData<CustomerPreferencesQuery>(key), code);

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
