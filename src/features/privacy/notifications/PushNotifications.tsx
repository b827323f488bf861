import { useAppLanguage } from '@/app/language/useAppLanguage';
import { NotificareEventMonitor } from './NotificareEventMonitor';
import { useInitializeNotifications } from './useInitializeNotifications';

/** All that push messages need while the app runs, whoever uses it. */
export function PushNotifications() {
  const { appLanguage } = useAppLanguage();
  useInitializeNotifications({ appLanguage });
  return <NotificareEventMonitor />;
}
