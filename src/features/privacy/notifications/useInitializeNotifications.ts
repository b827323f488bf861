/*
 * Keeps push messages in step with the customer through three effects: launching `push`, linking
 * the device, and switching messages on or off. Effects run in the order in which they are
 * written, so at the start the launch comes before the other two use `push`.
 */
import { useEffect } from 'react';
import { env } from '@/app/buildSettings';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { noop } from '@/app/helpers/functions';
import { useIsUserRegistered, usePlatformId } from '@/identity/session/authAccessors';
import { Tracing } from '@/identity/tracing/tracing';
import { getDeviceId } from '@/platform/deviceInfo';
import { push } from '@/platform/push';
import { useNotificareLinkDevice } from './useNotificareLinkDevice';
import { useNotificareRemoveDevice } from './useNotificareRemoveDevice';
import { useNotificationPermissions } from './useNotificationPermissions';

/** Push messages are on for as long as the customer has an account and allows them. */
export function useInitializeNotifications({ appLanguage }: { appLanguage: string | undefined }) {
  const hasNotifications = useFeatureFlag('notificare');
  const isRegistered = useIsUserRegistered();
  const platformID = usePlatformId();
  const { isLoading, hasPermission } = useNotificationPermissions();
  const linkDevice = useNotificareLinkDevice(appLanguage);
  const removeDevice = useNotificareRemoveDevice();

  useEffect(() => {
    const localAddress = env.API === 'Local' ? `${env.localBackend}/push` : undefined;
    // `abc` and `7` give `abc-7`; without a platform id it is just `abc`, with no dash left over.
    const deviceId = [getDeviceId(), platformID].filter(Boolean).join('-');
    push.launch({ deviceId, localAddress });
  }, [platformID]);

  useEffect(() => {
    const link = () => {
      if (push.isRemoteNotificationsEnabled()) void linkDevice();
    };
    // Another language or country has to be told as well.
    link();
    // Handing back what ends the listening lets a new `linkDevice` replace the old one, which
    // would otherwise go on linking with the former language.
    return push.onDeviceRegistered((device) => {
      Tracing.breadcrumb('onReady', 'notificare', device);
      link();
    });
  }, [linkDevice]);

  useEffect(() => {
    // A permission that isn't known yet must not pass for a refusal, which would switch messages
    // off and remove the device.
    if (isLoading) return;
    // Named, so that the breadcrumb shows which one is missing. All three have to hold.
    const reasons = {
      hasNotificareFeatureFlag: hasNotifications,
      isUserRegistered: isRegistered,
      hasPermission,
    };
    const isWanted = Object.values(reasons).every(Boolean);
    Tracing.breadcrumb('enable/disable', 'notificare', reasons);
    Tracing.breadcrumb(
      isWanted ? 'enableRemoteNotifications' : 'disableRemoteNotifications',
      'notificare',
    );
    // Switching off comes first, and the removal follows only if that succeeds.
    if (isWanted) push.enableRemoteNotifications();
    // The back end's refusal has been reported, and there is nobody to tell.
    else void push.disableRemoteNotifications().then(removeDevice).catch(noop);
  }, [isLoading, hasNotifications, isRegistered, hasPermission, removeDevice]);
}
