import type { Condition } from '@/app/cache/answer';
import { useIsUserProfileComplete } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';

/** The server refuses customers who still owe it data; who has no account owes it none. */
export function useAreTermsAvailable(): Condition {
  const isRegistered = useIsUserRegistered();
  const isComplete = useIsUserProfileComplete();
  return !isRegistered || isComplete;
}
