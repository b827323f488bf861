export { useDigitalPreferences } from './data/useDigitalPreferences';
export { customerPreferencesDocument } from './operations';
export { useDetachPushDevice } from './notifications/useDetachPushDevice';
export { useUpdateCustomerPreference } from './data/useUpdateCustomerPreference';
export { usePreferences } from './data/usePreferences';
