import { useIsUserProfileComplete } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';

/** The server refuses customers who still owe it data; who has no account owes it none. */
export function useAreTermsAvailable(): boolean {
  const isRegistered = useIsUserRegistered();
  return useIsUserProfileComplete() || !isRegistered;
}
