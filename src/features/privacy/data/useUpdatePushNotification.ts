import { useCallback } from 'react';
import { PreferenceSets } from '@/api/schema/enums';
import { usePreferenceSet } from './usePreferenceSet';
import { useUpdatePreference } from './useUpdatePreference';

/** What a push message can be about, by the id of its preference. */
export const PushNotificationTypes = {
  Profile: 'PREF_ACCOUNT_PUSH',
  Updates: 'PREF_UPDT_PUSH',
  Voucher: 'PREF_VOUCHERS_PUSH',
} as const;

type PushNotificationType = (typeof PushNotificationTypes)[keyof typeof PushNotificationTypes];

/** For screens that need a kind of push message: the result switches it on. */
export function useUpdatePushNotification(id: PushNotificationType) {
  const { preferenceSetCategory } = usePreferenceSet(
    PreferenceSets.Notifications,
    'CAT_PUSH_NOTIFICATION',
  );
  const updatePreference = useUpdatePreference(PreferenceSets.Notifications);
  const title = preferenceSetCategory?.find((preference) => preference.id === id)?.title;
  return useCallback(
    () => updatePreference({ id, value: true, title }),
    [updatePreference, id, title],
  );
}
