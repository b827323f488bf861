export { useDigitalPreferences } from './data/useDigitalPreferences';
export { customerPreferencesDocument } from './operations';
export { useDetachPushDevice } from './notifications/useDetachPushDevice';
export {
  UPDATE_CUSTOMER_PREFERENCE_KEY,
  useUpdateCustomerPreference,
} from './data/useUpdateCustomerPreference';
export { usePreferences } from './data/usePreferences';
export { CustomerPreferencePromotionActionCard } from './notifications/CustomerPreferencePromotionActionCard';
