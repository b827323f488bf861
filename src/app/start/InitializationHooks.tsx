import { useEffect } from 'react';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useUserInteractionActions } from '@/app/store/userInteractionStore';
import { useDKMPreferredStorePreference } from '@/features/stores';
import { useTealiumAnalytics } from '@/identity/analytics/useTealiumAnalytics';
import { useCookieConsents } from '@/identity/consent/useCookieConsentsQuery';
import { keepOfflineCopy } from '@/platform/offlineCopy';
import { afterInteractions } from '@/ui/afterInteractions';
import { drawLater } from '@/ui/drawLater';

const PushNotifications = drawLater(() =>
  import('@/features/privacy/notifications/PushNotifications').then(
    (file) => file.PushNotifications,
  ),
);

const StoreOfDevice = drawLater(() =>
  import('@/features/stores/data/StoreOfDevice').then((file) => file.StoreOfDevice),
);

/** What begins once the app has started, and goes on whatever is on screen. */
export function InitializationHooks() {
  const { appLanguage, isAppLanguageUserDefined } = useAppLanguage();
  const { increaseNumberOfAppOpens } = useUserInteractionActions();
  // Asked now, so that they are there when the customer gets to them.
  useCookieConsents();
  useDKMPreferredStorePreference();
  useEffect(() => {
    increaseNumberOfAppOpens();
    const task = afterInteractions(keepOfflineCopy);
    return () => task.cancel();
  }, [increaseNumberOfAppOpens]);
  useTealiumAnalytics(appLanguage, isAppLanguageUserDefined);
  return (
    <>
      <PushNotifications />
      <StoreOfDevice />
    </>
  );
}
