import { StackActions, useNavigation } from '@react-navigation/native';
import { PreferenceSets } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useAppStorageBoolean } from '@/app/storage/useAppStorage';
import {
  PushNotificationTypes,
  useNotificationPermissions,
  usePreferenceSet,
} from '@/features/privacy';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useTellAdded } from './useTellAdded';

/** Leads from the form back to the list. After the first card it offers messages about them, once. */
export function useFinishAdding() {
  const navigation = useNavigation();
  const leaveScreen = useLeaveScreen();
  const tellAdded = useTellAdded();
  const [isOfferOpen, setIsOfferOpen] = useAppStorageBoolean(
    'SHOULD_SHOW_VOUCHER_NOTIFICATION_SCREEN',
    true,
  );
  const { preferenceSetCategory } = usePreferenceSet(
    PreferenceSets.Notifications,
    'CAT_PUSH_NOTIFICATION',
  );
  const hasMessages = preferenceSetCategory?.some(
    ({ id, checked }) => id === PushNotificationTypes.Voucher && checked,
  );
  const { hasPermission, hasDeniedPermission, hasBlockedPermission } = useNotificationPermissions();
  const canGetMessages = hasPermission || hasDeniedPermission || hasBlockedPermission;
  return useLatestCallback(() => {
    setIsOfferOpen(false);
    // Who has closed the form meanwhile isn't asked anything.
    if (isOfferOpen && canGetMessages && !hasMessages && navigation.isFocused()) {
      // In place of the form: there is nothing to go back to.
      navigation.dispatch(StackActions.replace('GIFT_CARD_NOTIFICATION'));
      return;
    }
    tellAdded();
    leaveScreen();
  });
}
