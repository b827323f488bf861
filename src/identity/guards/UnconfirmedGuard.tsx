import { useCallback } from 'react';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { IllustrationSource } from '@/theme/illustrations/illustrationSource';
import { useEmailStatus } from '../session/customerHooks';
import { CustomGuard, type GuardProps } from './CustomGuard';

/** For customers who have confirmed their e-mail address. */
export function UnconfirmedGuard(props: GuardProps) {
  const { isVerificationPending, refetch } = useEmailStatus({ withUserFeedback: false });
  // Whoever has followed the link in the mail is back within seconds, when the last answer still counts as new.
  const look = useCallback(() => {
    if (isVerificationPending) void refetch();
  }, [isVerificationPending, refetch]);
  useForegroundEffect(look);
  return (
    <CustomGuard
      {...props}
      visible={isVerificationPending}
      illustration={IllustrationSource.RestrictionNotVerified}
      buttons={['resendEmail']}
    />
  );
}
