import type { GetProfileQuery } from '@/api/schema';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { profileSelectors } from './profileSelectors';
import { useSelectProfile } from './useSelectProfile';

/** Many features wait for it: the server refuses them to customers who still owe it data. */
export function useIsUserProfileComplete(): boolean {
  const isRegistered = useIsUserRegistered();
  const { data: isComplete = false } = useSelectProfile({ select: isProfileComplete });
  return isRegistered && isComplete;
}

const isProfileComplete = (data: GetProfileQuery) =>
  profileSelectors.mandatoryPersonalDataPresent(data) &&
  profileSelectors.preferredPhoneNumberPresent(data);
