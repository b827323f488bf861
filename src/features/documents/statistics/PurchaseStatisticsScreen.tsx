import { isYes, toAnswer } from '@/app/cache/answer';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { makeTestID } from '@/app/testing/testId';
import { useProfileIsPrivacyUser } from '@/features/profile';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Offline } from '@/ui/states/Offline';
import { PurchaseStatisticsOverviewScreen } from './PurchaseStatisticsOverviewScreen';
import { PurchaseStatisticsPermissionScreen } from './PurchaseStatisticsPermissionScreen';
import { StatisticsFailure } from './StatisticsFailure';
import { usePurchaseStatisticsActivationStatus } from './usePurchaseStatisticsActivationStatus';

/** The statistics, for who has allowed them; the question, for everybody else. */
export function PurchaseStatisticsScreen() {
  const { isActive, isError, isKnown } = usePurchaseStatisticsActivationStatus();
  const isPrivacyUser = toAnswer(useProfileIsPrivacyUser());
  if (isError || isPrivacyUser.is === 'failed')
    return <StatisticsFailure problem="Activation.LoadFailed" onRetry={refetchFailed} />;
  if (!isKnown || isPrivacyUser.is === 'unknown') {
    return (
      <Offline.State>
        <ActivityIndicator testID={makeTestID('activityIndicator')} />
      </Offline.State>
    );
  }
  return isActive && !isYes(isPrivacyUser) ? (
    <PurchaseStatisticsOverviewScreen />
  ) : (
    <PurchaseStatisticsPermissionScreen isPrivacyUser={isYes(isPrivacyUser)} />
  );
}
