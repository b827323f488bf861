import { useMemo } from 'react';
import { APIError } from '@/app/cache/APIError';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { makeTestID } from '@/app/testing/testId';
import {
  PushNotificationTypes,
  useNotificationPermissions,
  useUpdatePushNotification,
} from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { canOpenAppSettings } from '@/platform/appSettings';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import { MonthlySpending } from './MonthlySpending';
import { StatisticsFailure } from './StatisticsFailure';
import { usePurchaseStatistics } from './usePurchaseStatistics';

/** What was spent in the last months. */
export function PurchaseStatisticsOverviewScreen() {
  const { t } = useTranslation();
  const message = t('errors:Profile.PurchaseStatistics.Overview.Data.LoadFailed');
  const meta = useMemo(() => ({ error: new APIError({ ...FAILURE, message }) }), [message]);
  const { purchaseStatistics, getMonth, isError, isKnown, refetch } = usePurchaseStatistics({
    meta,
  });
  const { statistics, total } = purchaseStatistics ?? {};

  if (isNonEmptyArray(statistics) && isNonEmptyArray(total)) {
    return <MonthlySpending total={total} getMonth={getMonth} />;
  }
  if (isError) return <StatisticsFailure problem="Data.LoadFailed" onRetry={refetch} />;
  if (isKnown) return <NothingYet />;
  return (
    <Offline.State>
      <ActivityIndicator testID={makeTestID('activityIndicator')} />
    </Offline.State>
  );
}

const FAILURE = {
  tracking: { topic: 'purchase statistics are currently not available' },
  withUserFeedback: true,
};

/** The first purchases take a day to get here. Whoever wants to know when, gets a message. */
function NothingYet() {
  const { t } = useTranslation();
  const onGranted = useUpdatePushNotification(PushNotificationTypes.Profile);
  const permission = useNotificationPermissions({ enableGoToSettings: true, onGranted });
  // Browsers have no settings to open: who has refused there isn't asked again.
  const canAsk =
    permission.hasDeniedPermission || (permission.hasBlockedPermission && canOpenAppSettings);
  if (permission.isLoading) return <ActivityIndicator testID={makeTestID('activityIndicator')} />;
  return (
    <EmptyState
      icon="ToolsStats"
      title={t('Profile.PurchaseStatistics.Overview.EmptyState.HeroMessage')}
      body={t('Profile.PurchaseStatistics.Overview.EmptyState.BodyCopy')}
    >
      {canAsk && (
        <Button.Tertiary
          title={t('Profile.PurchaseStatistics.Overview.EmptyState.TertiaryButton')}
          onPress={() => void permission.requestNotificationPermission()}
          testID={makeTestID('requestNotificationButton')}
        />
      )}
    </EmptyState>
  );
}
