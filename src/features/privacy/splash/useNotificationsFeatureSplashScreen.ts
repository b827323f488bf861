import { useUiActions } from '@/app/store/useUi';
import { useUpdateAllCommunicationPreference } from '../data/useUpdateAllCommunicationPreference';
import { useNotificationPermissions } from '../notifications/useNotificationPermissions';
import { isInvitation } from './useFeatureSplashContent';

/** What the buttons of an invitation do besides. */
export function useNotificationsFeatureSplashScreen(id: string | undefined) {
  const { setShowNewProfileBadge, setShowManageProfileBadge, setShowNotificationsBadge } =
    useUiActions();
  const { requestNotificationPermission } = useNotificationPermissions();
  const { updatePreferences } = useUpdateAllCommunicationPreference();

  return {
    /** Marks the way to the settings, for later. */
    handleNotificationFeatureCancel() {
      if (!isInvitation(id)) return;
      setShowNewProfileBadge(true);
      setShowManageProfileBadge(true);
      setShowNotificationsBadge(true);
    },
    /** Tells whether the feature may open. */
    async handleNotificationFeatureAction(): Promise<boolean> {
      if (!isInvitation(id)) return true;
      const { hasPermission } = await requestNotificationPermission();
      // Without a network the choice of messages waits for it, and the customer doesn't.
      if (hasPermission) void updatePreferences(true);
      return hasPermission;
    },
  };
}
