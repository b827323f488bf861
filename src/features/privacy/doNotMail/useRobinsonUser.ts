import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useProfileIsRobinsonMail } from '@/features/profile';

/** Whether the customer wants no advertising by e-mail, and so gets fewer messages in the app. */
export function useRobinsonUser() {
  const {
    isRobinsonMail: isRobinsonUser = false,
    isLoading,
    refetch,
  } = useProfileIsRobinsonMail({ withUserFeedback: true });
  // The register can be left elsewhere.
  useForegroundEffect(useLatestCallback(() => void refetch({ cancelRefetch: false })));
  return { isRobinsonUser, isProfileLoading: isLoading };
}
