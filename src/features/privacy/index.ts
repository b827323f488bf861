export { useDigitalPreferences } from './data/useDigitalPreferences';
export { customerPreferencesDocument } from './operations';
export { useDetachPushDevice } from './notifications/useDetachPushDevice';
export {
  UPDATE_CUSTOMER_PREFERENCE_KEY,
  useUpdateCustomerPreference,
} from './data/useUpdateCustomerPreference';
export { usePreferences } from './data/usePreferences';
export { CustomerPreferencePromotionActionCard } from './notifications/CustomerPreferencePromotionActionCard';
export { useCustomerPreferenceHasPromotionAction } from './data/useCustomerPreferenceHasPromotionAction';
export { DigitalPreferencesActiveBanner } from './components/DigitalPreferencesActiveBanner';
export { PREFERENCES_KEYS } from './data/preferencesKeys';
export { usePreferenceSet } from './data/usePreferenceSet';
export { useUpdatePreference } from './data/useUpdatePreference';
export { PushNotificationTypes, useUpdatePushNotification } from './data/useUpdatePushNotification';
export { useNotificationPermissions } from './notifications/useNotificationPermissions';
export { useProfileNavigationButtons } from './inbox/bell/useProfileNavigationButtons';
