import type { GetProfileQuery } from '@/api/schema';
import { allOf, type Answer, toAnswer } from '@/app/cache/answer';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { profileSelectors } from './profileSelectors';
import { useSelectProfile } from './useSelectProfile';

/** Many features wait for it: the server refuses them to customers who still owe it data. */
export function useIsUserProfileComplete(): Answer<boolean> {
  const isRegistered = useIsUserRegistered();
  return allOf(isRegistered, toAnswer(useSelectProfile({ select: isProfileComplete })));
}

const isProfileComplete = (data: GetProfileQuery) =>
  profileSelectors.mandatoryPersonalDataPresent(data) &&
  profileSelectors.preferredPhoneNumberPresent(data);
