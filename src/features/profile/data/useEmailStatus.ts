import { EmailVerificationStatus } from '@/api/schema/enums';
import { toAnswer } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getEmailDataDocument } from '../operations';
import { EMAIL_MANAGEMENT_KEYS } from './queryKeys';
import { useIsUserProfileComplete } from './useIsUserProfileComplete';

const { Created, Pending } = EmailVerificationStatus;

/** The address with which the customer signs in, and whether it is still to be confirmed. */
export function useEmailStatus({ withUserFeedback = true } = {}) {
  const query = useCreateQuery({
    document: getEmailDataDocument,
    queryKey: EMAIL_MANAGEMENT_KEYS.emailData,
    enabled: useIsUserProfileComplete(),
    // Who has confirmed it comes back from the mail app.
    refetchOnWindowFocus: 'always',
    meta: { error: new APIError({ withUserFeedback }) },
  });
  const { login, changeRequest } = query.data?.email ?? {};
  return {
    answer: toAnswer(query),
    refetch: query.refetch,
    email: login?.email,
    emailChangeRequest: changeRequest?.email,
    /** The server has said so. Whoever it hasn't spoken of yet isn't held up. */
    isVerificationPending: login?.status === Created || login?.status === Pending,
  };
}
