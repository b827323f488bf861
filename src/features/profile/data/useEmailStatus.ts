import { EmailVerificationStatus } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getEmailDataDocument } from '../operations';
import { EMAIL_MANAGEMENT_KEYS } from './queryKeys';
import { useIsUserProfileComplete } from './useIsUserProfileComplete';

const { Created, Pending } = EmailVerificationStatus;

/** The address with which the customer signs in, and whether it is still to be confirmed. */
export function useEmailStatus({ withUserFeedback = true } = {}) {
  const { data, isLoading, refetch } = useCreateQuery({
    document: getEmailDataDocument,
    queryKey: EMAIL_MANAGEMENT_KEYS.emailData,
    enabled: useIsUserProfileComplete(),
    meta: { error: new APIError({ withUserFeedback }) },
  });
  const { login, changeRequest } = data?.email ?? {};
  return {
    isLoading,
    refetch,
    email: login?.email,
    emailChangeRequest: changeRequest?.email,
    isVerificationPending: login?.status === Created || login?.status === Pending,
  };
}
