import { useUiActions } from '@/app/store/useUi';
import { useUpdateAllCommunicationPreference } from '../data/useUpdateAllCommunicationPreference';
import { useNotificationPermissions } from '../notifications/useNotificationPermissions';

/** Some of the features are an invitation to allow notifications: their buttons do more. */
export function useNotificationsFeatureSplashScreen(id: string | undefined) {
  const isInvitation = id?.startsWith('Notifications-') ?? false;
  const { setShowNewProfileBadge, setShowManageProfileBadge, setShowNotificationsBadge } =
    useUiActions();
  const { requestNotificationPermission } = useNotificationPermissions();
  const { updatePreferences } = useUpdateAllCommunicationPreference();

  return {
    /** Marks the way to the settings, for later. */
    handleNotificationFeatureCancel() {
      if (!isInvitation) return;
      setShowNewProfileBadge(true);
      setShowManageProfileBadge(true);
      setShowNotificationsBadge(true);
    },
    /** Tells whether the feature may open. */
    async handleNotificationFeatureAction(): Promise<boolean> {
      if (!isInvitation) return true;
      const { hasPermission } = await requestNotificationPermission();
      // Without a network the choice of messages waits for it, and the customer doesn't.
      if (hasPermission) void updatePreferences(true);
      return hasPermission;
    },
  };
}
