/*
 * Joins the address that waits with the means to send its message again. The address comes from
 * `useEmailStatus`, the progress flags from `useResendEmailVerification`. A failed resend is told
 * right here, so whoever calls `resendEmailVerification` passes nothing and has no error to
 * handle.
 */
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { useEmailStatus } from '../data/useEmailStatus';
import { useResendEmailVerification } from '../data/useResendEmailVerification';

/** The address that waits for its confirmation, and the message that asks for it. */
export function useEmailChangeStatus() {
  const { t } = useTranslation();
  const { emailChangeRequest } = useEmailStatus();
  const { handleResendEmailVerification, isResending, isSentSuccessful } =
    useResendEmailVerification();
  const tellFailure = useTellFailure();
  return {
    emailChangeRequest,
    isResending,
    isSentSuccessful,
    resendEmailVerification: () =>
      handleResendEmailVerification({}, (error) =>
        tellFailure(error, {
          message: t('errors:Profile.ManageProfile.Account.ResendVerificationFailed'),
          topic: 'failed to resend verification email',
        }),
      ),
  };
}
