/*
 * Sends the activation of mobility for the account and turns what happens into a value: the
 * server's true or false, or undefined when the save threw. The save names the mobility status as
 * outdated and, for a true result, shows an active status under that key. The hook wraps the save
 * in a mutation, whose pending state callers can show.
 */
import { useMutation } from '@tanstack/react-query';
import { defineSave } from '@/app/cache/defineSave';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import { activateMobilityDocument, mobilityStatusDocument } from '../operations';
import { MOBILITY_FUNCTION_KEYS } from './queryKeys';

const activateMobility = defineSave<object, boolean>({
  name: 'mobility.activate',
  async send(_input, { request }) {
    const answer = await request(activateMobilityDocument, { appSignature: getTechnicalContext() });
    return answer.activateMobility?.result ?? false;
  },
  // The fallback turns an inactive or absent status into undefined, so this yields true or
  // undefined and never false.
  find: async (_input, { request }) =>
    (await request(mobilityStatusDocument, {})).mobilityStatus?.isActive || undefined,
  outdates: () => [MOBILITY_FUNCTION_KEYS.mobilityStatus],
}).showIn(MOBILITY_FUNCTION_KEYS.mobilityStatus, (data, _input, isActive) =>
  isActive ? { mobilityStatus: { isActive } } : data,
);

/** Lets the account fuel and charge. Answers whether it may now; without user feedback the caller tells of a failure. */
export function useActivateMobilityFunction({ errorMessage }: { errorMessage: string }) {
  const setUserError = useSetUserError();
  const { mutateAsync, isPending } = useMutation({
    mutationKey: MOBILITY_FUNCTION_KEYS.activateMobility(),
    mutationFn: () => activateMobility({}),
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
      // Undefined keeps a thrown save apart from a refusal by the server, which is false.
      return undefined;
    }
  };
  return { activateMobilityFunction, isActivatingMobility: isPending };
}
