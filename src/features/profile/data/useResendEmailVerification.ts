/*
 * Lets a screen send the verification message again and follow how that goes. A call passes
 * through useOneAtATime, clears earlier errors and runs the mutation, whose state becomes
 * isResending and isSentSuccessful.
 */
import { useMutation } from '@tanstack/react-query';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useClearUserErrors } from '@/app/store/useUserError';
import { resendEmailVerification } from './resendEmailVerification';

export function useResendEmailVerification() {
  const clearErrors = useClearUserErrors();
  const { mutateAsync, isPending, isSuccess } = useMutation({
    mutationFn: resendEmailVerification,
  });
  const resend = useOneAtATime(
    async (variables: Record<string, never>, onFailure?: (error: Error) => void) => {
      // What went wrong before is out of date.
      clearErrors();
      // A given onFailure receives the error here; the mutation still counts as failed, so
      // isSuccess doesn't become true.
      await mutateAsync(variables).catch(onFailure);
    },
  );
  return {
    handleResendEmailVerification: (
      variables: Record<string, never> = {},
      onFailure?: (error: Error) => void,
    ) => void resend(variables, onFailure),
    isResending: isPending,
    isSentSuccessful: isSuccess,
  };
}
