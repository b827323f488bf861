import { useEffect } from 'react';
import { useStore } from '@/app/store/useStore';
import { push } from '@/platform/push';

/** Keeps the notification that the customer has opened until the app can act upon it. The latest counts. */
export function NotificareEventMonitor() {
  const setInitialNotification = useStore((state) => state.setInitialNotification);
  useEffect(() => {
    const { initialNotification: leftBefore } = useStore.getState();
    if (leftBefore) setInitialNotification(leftBefore);
  }, [setInitialNotification]);
  useEffect(
    () =>
      push.onNotificationOpened(({ url }) =>
        setInitialNotification(
          url ? { notificationType: 'deeplink', url } : { notificationType: 'other' },
        ),
      ),
    [setInitialNotification],
  );
  return null;
}
