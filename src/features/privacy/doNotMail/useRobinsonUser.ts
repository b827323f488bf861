import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useProfileIsRobinsonMail } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';

/** Whether the customer wants no advertising by e-mail, and so gets fewer messages in the app. */
export function useRobinsonUser() {
  const {
    isRobinsonMail: isRobinsonUser = false,
    isLoading,
    refetch,
  } = useProfileIsRobinsonMail({ withUserFeedback: true });
  const isRegistered = useIsUserRegistered();
  // The register can be left elsewhere.
  const look = useLatestCallback(() => {
    if (isRegistered) void refetch({ cancelRefetch: false });
  });
  useForegroundEffect(look);
  return { isRobinsonUser, isProfileLoading: isLoading };
}
