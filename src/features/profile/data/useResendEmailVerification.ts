import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { isClientError } from '@/app/server/clientError';
import { useClearUserErrors } from '@/app/store/useUserError';
import { resendEmailVerificationDocument } from '../operations';
import { EMAIL_MANAGEMENT_KEYS } from './queryKeys';

export function useResendEmailVerification() {
  const clearErrors = useClearUserErrors();
  const { mutate, isPending, isSuccess } = useCreateMutation({
    document: resendEmailVerificationDocument,
    mutationKey: EMAIL_MANAGEMENT_KEYS.resendEmailVerification,
  });
  return {
    /** Only a refusal of the server is told: without a connection the button just works again. */
    handleResendEmailVerification: (
      variables: Record<string, never> = {},
      onClientError?: (error: Error) => void,
    ) => {
      // What went wrong before is out of date.
      clearErrors();
      mutate(variables, {
        onError: (error) => {
          if (isClientError(error)) onClientError?.(error);
        },
      });
    },
    isResending: isPending,
    isSentSuccessful: isSuccess,
  };
}
