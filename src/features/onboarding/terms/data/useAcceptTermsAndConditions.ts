import { useMutation, useQueryClient } from '@tanstack/react-query';
import type {
  AcceptTermsAndConditionsMutationVariables,
  CheckTermsAndConditionsQuery,
} from '@/api/schema';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import {
  acceptTermsAndConditionsDocument,
  getAcceptedTermsAndConditionsDocument,
} from '../../operations';
import { GDPR_KEYS } from './queryKeys';

type Terms = { tcCode: string; versionNumber?: string | null };

type Acceptance = AcceptTermsAndConditionsMutationVariables;

type Options = {
  /** For whoever accepts on the way to something: what has failed with it, and trying again leads there. */
  message?: string;
  onRetry?: () => void;
};

/** Records that the customer agrees to one document, now and on this device. */
export function useAcceptTermsAndConditions({ message, onRetry }: Options = {}) {
  const queryClient = useQueryClient();
  const setUserError = useSetUserError();
  const accept = useRequest(acceptTermsAndConditionsDocument);
  const readAccepted = useRequest(getAcceptedTermsAndConditionsDocument);
  const { mutateAsync, mutate } = useMutation({
    mutationFn: (terms: Acceptance) =>
      doOnce(
        () => accept(terms),
        async () => {
          const { acceptedTermsAndConditions } = await readAccepted({});
          const isRecorded = acceptedTermsAndConditions?.nodes.some(isAcceptedBy(terms));
          return isRecorded ? { acceptTermsAndConditions: { result: true } } : undefined;
        },
      ),
    mutationKey: GDPR_KEYS.acceptTermsAndConditions,
    retry: false,
    onMutate: () => {
      // Their answers would be from before the acceptance.
      void queryClient.cancelQueries({ queryKey: GDPR_KEYS.acceptedTermsAndConditions });
      void queryClient.cancelQueries({ queryKey: GDPR_KEYS.checkTermsAndConditions });
    },
    onSuccess: (_answer, accepted) =>
      // Only this one: another document may still be refused.
      queryClient.setQueriesData<CheckTermsAndConditionsQuery>(
        { queryKey: GDPR_KEYS.checkTermsAndConditions },
        (answer) => withoutDocument(answer, accepted),
      ),
    onError: (error, variables) =>
      setUserError({ error, message, retryAction: onRetry ?? (() => mutate(variables)) }),
    onSettled: () =>
      queryClient.invalidateQueries({ queryKey: GDPR_KEYS.acceptedTermsAndConditions }),
  });
  return (terms: Terms) =>
    mutateAsync({
      ...terms,
      acceptTimeStamp: new Date().toISOString(),
      ...getTechnicalContext(),
    });
}

/** Without a version, an earlier acceptance of the same document doesn't count. */
const isAcceptedBy =
  ({ tcCode, versionNumber, acceptTimeStamp }: Acceptance) =>
  (recorded: { tcCode: string; versionNumber?: string | null; acceptDate?: string | null }) =>
    recorded.tcCode === tcCode &&
    (versionNumber
      ? recorded.versionNumber === versionNumber
      : Date.parse(recorded.acceptDate ?? '') >= Date.parse(acceptTimeStamp));

/** An acceptance without a version is one of the document as it is. */
function withoutDocument(
  answer: CheckTermsAndConditionsQuery | undefined,
  { tcCode, versionNumber }: Terms,
) {
  if (!answer?.checkTermsAndConditions) return answer;
  const nodes = answer.checkTermsAndConditions.nodes.filter(
    (terms) => terms.tcCode !== tcCode || (versionNumber && terms.versionNumber !== versionNumber),
  );
  return { checkTermsAndConditions: { nodes } };
}
