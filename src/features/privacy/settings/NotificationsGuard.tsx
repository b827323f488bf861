import type { ReactNode } from 'react';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { useNotificationPermissions } from '../notifications/useNotificationPermissions';
import { NotificationPermissionsModal } from './NotificationPermissionsModal';

/**
 * For customers who have answered whether they want notifications at all, and who have confirmed their e-mail address.
 * Where none can come, nobody is asked: the choices hold for the inbox as well.
 */
export function NotificationsGuard({ children }: { children: ReactNode }) {
  const permission = useNotificationPermissions();
  const leave = useLeaveScreen();
  if (permission.isLoading) return <ActivityIndicator />;
  if (!permission.hasDeniedPermission) return <ConfirmedEmailGuard>{children}</ConfirmedEmailGuard>;
  return (
    <NotificationPermissionsModal
      onAllow={permission.requestNotificationPermission}
      onClose={leave}
    />
  );
}

export function ConfirmedEmailGuard({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <UnconfirmedGuard
      title={t('Profile.Settings.UnauthorizedState.Notifications.Unconfirmed.HeroMessage')}
      description={t('Profile.Settings.UnauthorizedState.Notifications.Unconfirmed.BodyCopy')}
    >
      {children}
    </UnconfirmedGuard>
  );
}
