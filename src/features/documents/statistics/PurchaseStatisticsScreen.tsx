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
  const { isActive, isError, isKnown, refetch } = usePurchaseStatisticsActivationStatus();
  const { isPrivacyUser, isLoading: isLoadingProfile } = useProfileIsPrivacyUser();
  if (isError) return <StatisticsFailure problem="Activation.LoadFailed" onRetry={refetch} />;
  if (!isKnown || isLoadingProfile) {
    return (
      <Offline.State>
        <ActivityIndicator testID={makeTestID('activityIndicator')} />
      </Offline.State>
    );
  }
  return isActive && !isPrivacyUser ? (
    <PurchaseStatisticsOverviewScreen />
  ) : (
    <PurchaseStatisticsPermissionScreen isPrivacyUser={isPrivacyUser ?? false} />
  );
}
