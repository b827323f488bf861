import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { isClientError } from '@/app/server/clientError';
import { useClearUserErrors } from '@/app/store/useUserError';
import { resendEmailVerificationDocument } from '../operations';
import { EMAIL_MANAGEMENT_KEYS } from './queryKeys';

export function useResendEmailVerification() {
  const clearErrors = useClearUserErrors();
  const { mutateAsync, isPending, isSuccess } = useCreateMutation({
    document: resendEmailVerificationDocument,
    mutationKey: EMAIL_MANAGEMENT_KEYS.resendEmailVerification,
  });
  const resend = useOneAtATime(
    async (variables: Record<string, never>, onClientError?: (error: Error) => void) => {
      // What went wrong before is out of date.
      clearErrors();
      try {
        await mutateAsync(variables);
      } catch (error) {
        if (isClientError(error)) onClientError?.(error);
      }
    },
  );
  return {
    /** Only a refusal of the server is told: without a connection the button just works again. */
    handleResendEmailVerification: (
      variables: Record<string, never> = {},
      onClientError?: (error: Error) => void,
    ) => void resend(variables, onClientError),
    isResending: isPending,
    isSentSuccessful: isSuccess,
  };
}
