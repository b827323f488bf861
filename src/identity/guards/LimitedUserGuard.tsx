import { env } from '@/app/buildSettings';
import { illustrationsRestrictionNotLoggedIn } from '@/theme/illustrations/pictures';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { useYeltoQRCodeData } from '../session/customerHooks';
import { CustomGuard, type GuardProps } from './CustomGuard';

type Props = Pick<GuardProps, 'title' | 'description' | 'children'>;

/** For customers whose loyalty card is not a temporary one. */
export function LimitedUserGuard(props: Props) {
  const { isLoading, qrCode } = useYeltoQRCodeData({});
  if (env.canDebug) return props.children;
  // Too early to turn anybody away.
  if (isLoading) return <ActivityIndicator />;
  return (
    <CustomGuard
      {...props}
      visible={Boolean(qrCode?.validUntil)}
      image={illustrationsRestrictionNotLoggedIn}
      buttons={[]}
    />
  );
}
