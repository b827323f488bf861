import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import { activateMobilityDocument, mobilityStatusDocument } from '../operations';
import { MOBILITY_FUNCTION_KEYS } from './queryKeys';

/** Lets the account fuel and charge. Answers whether it may now; without user feedback the caller tells of a failure. */
export function useActivateMobilityFunction({ errorMessage }: { errorMessage: string }) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const activate = useRequest(activateMobilityDocument);
  const readStatus = useRequest(mobilityStatusDocument);
  const { mutateAsync, isPending } = useMutation({
    mutationKey: MOBILITY_FUNCTION_KEYS.activateMobility(),
    mutationFn: () =>
      doOnce(
        async () => {
          const answer = await activate({ appSignature: getTechnicalContext() });
          return answer.activateMobility?.result ?? false;
        },
        async () => (await readStatus(undefined)).mobilityStatus?.isActive || undefined,
      ),
    onSuccess: (isActive) => {
      if (isActive) mobilityFunctionCache.handleActivateMobilityFunction(client);
    },
  });

  const activateMobilityFunction = async ({ withUserFeedback = false } = {}) => {
    try {
      return await mutateAsync();
    } catch (error) {
      if (withUserFeedback) {
        setUserError({
          error,
          message: errorMessage,
          tracking: { topic: 'something went wrong while activating mobility function' },
        });
      }
      return undefined;
    }
  };
  return { activateMobilityFunction, isActivatingMobility: isPending };
}

const mobilityFunctionCache = {
  handleActivateMobilityFunction: (client: QueryClient) =>
    client.setQueryData(MOBILITY_FUNCTION_KEYS.mobilityStatus, (known) =>
      known?.mobilityStatus ? { mobilityStatus: { isActive: true } } : known,
    ),
};
