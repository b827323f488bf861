import { type Answer, toAnswer } from '@/app/cache/answer';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useProfileIsRobinsonMail } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';

/** Whether the customer wants no advertising by e-mail, and so gets fewer messages in the app. */
export function useRobinsonUser(): Answer<boolean> {
  const profile = useProfileIsRobinsonMail({ withUserFeedback: true });
  const isRegistered = useIsUserRegistered();
  // The register can be left elsewhere.
  const look = useLatestCallback(() => {
    if (isRegistered) void profile.refetch({ cancelRefetch: false });
  });
  useForegroundEffect(look);
  return toAnswer(profile);
}
