import { env } from '@/app/buildSettings';
import { illustrationsRestrictionNotLoggedIn } from '@/theme/illustrations/pictures';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useYeltoQRCodeData } from '../session/customerHooks';
import { CustomGuard, type GuardProps } from './CustomGuard';

type Props = Pick<GuardProps, 'title' | 'description' | 'children'>;

/** For customers whose loyalty card is not a temporary one. */
export function LimitedUserGuard(props: Props) {
  const { answer } = useYeltoQRCodeData({});
  if (env.canDebug) return props.children;
  // Too early to turn anybody away, or to let them in.
  if (answer.is === 'unknown') return <ActivityIndicator />;
  if (answer.is === 'failed') return <FailureState onRetry={answer.retry} />;
  return (
    <CustomGuard
      {...props}
      visible={answer.is === 'some' && Boolean(answer.value.qrCode?.validUntil)}
      image={illustrationsRestrictionNotLoggedIn}
      buttons={[]}
    />
  );
}
