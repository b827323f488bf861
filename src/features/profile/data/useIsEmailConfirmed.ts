import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useEmailStatus } from './useEmailStatus';

/** Who has no account has nothing to confirm. */
export function useIsEmailConfirmed(): boolean {
  const { isVerificationPending } = useEmailStatus({ withUserFeedback: false });
  return !useIsUserRegistered() || !isVerificationPending;
}
