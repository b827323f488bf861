import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';

const ICON = 'FunctionalNotifications';

export function EmptyInbox() {
  const { t } = useTranslation();
  return (
    <EmptyState
      icon={ICON}
      title={t('Profile.NotificationInbox.Overview.EmptyState.HeroMessage')}
      body={t('Profile.NotificationInbox.Overview.EmptyState.BodyCopy')}
    />
  );
}

/** In place of messages that didn't come. */
export function InboxFailure({ onRetry }: { onRetry?: () => unknown }) {
  const { t } = useTranslation();
  return (
    <Offline.State>
      <EmptyState
        icon={ICON}
        title={t('errors:Profile.NotificationInbox.Overview.ErrorState.HeroMessage')}
        body={t('errors:Profile.NotificationInbox.Overview.ErrorState.BodyCopy')}
      >
        {onRetry && (
          <Button.Tertiary
            title={t('errors:Profile.NotificationInbox.Overview.ErrorState.TertiaryButton')}
            testID={makeTestID('notificationIndexRetryButton')}
            onPress={() => void onRetry()}
          />
        )}
      </EmptyState>
    </Offline.State>
  );
}
