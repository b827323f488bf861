import { IllustrationSource } from '@/theme/illustrations/illustrationSource';
import { useEmailStatus } from '../session/customerHooks';
import { CustomGuard, type GuardProps } from './CustomGuard';

/** For customers who have confirmed their e-mail address. */
export function UnconfirmedGuard(props: GuardProps) {
  const { isVerificationPending } = useEmailStatus({ withUserFeedback: false });
  return (
    <CustomGuard
      {...props}
      visible={isVerificationPending}
      illustration={IllustrationSource.RestrictionNotVerified}
      buttons={['resendEmail']}
    />
  );
}
