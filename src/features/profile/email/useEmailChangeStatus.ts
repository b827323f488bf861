import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { useEmailStatus } from '../data/useEmailStatus';
import { useResendEmailVerification } from '../data/useResendEmailVerification';

/** The address that counts, the one that waits for its confirmation, and the message that asks for it. */
export function useEmailChangeStatus() {
  const { t } = useTranslation();
  const { email, emailChangeRequest, isLoading } = useEmailStatus();
  const { handleResendEmailVerification, isResending, isSentSuccessful } =
    useResendEmailVerification();
  const setUserError = useSetUserError();
  return {
    email,
    emailChangeRequest,
    isLoading,
    isResending,
    isSentSuccessful,
    resendEmailVerification: () =>
      handleResendEmailVerification({}, (error) =>
        setUserError({
          error,
          message: t('errors:Profile.ManageProfile.Account.ResendVerificationFailed'),
          tracking: { topic: 'failed to resend verification email' },
        }),
      ),
  };
}
