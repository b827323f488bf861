import { env } from '@/app/buildSettings';
import { SUPPORT_MAILBOX } from '@/app/hosts';
import { DEFAULT_FEATURE_FLAGS } from './defaultFeatureFlags';
import { DEFAULT_URLS } from './stringKeys';

export type RemoteValues = Record<string, boolean | number | string>;

export const DEFAULT_MAINTENANCE_MODES = {
  maintenanceMode: false,
  maintenanceModePekto: false,
  maintenanceModeDKM: false,
  maintenanceModeMobility: false,
  maintenanceModePayment: false,
  maintenanceModeRilo: false,
};

export const DEFAULT_OTHER_STRINGS = {
  // The installed version: no update is asked for.
  minSupportedVersion: env.versionNumber,
  reqSupportedVersion: env.versionNumber,
  supportRequestMailAddress: SUPPORT_MAILBOX,
  supportRequestMailAddress_france: SUPPORT_MAILBOX,
  versionInfo: '',
};

/** How many a customer without an account may keep. */
export const DEFAULT_LIMITS = { maxReceipts: 2, maxShoppingLists: 1, maxWarranties: 2 };

/** Every key that the app reads, with the value that holds as long as the service says nothing else. */
export const DEFAULT_REMOTE_CONFIG: RemoteValues = {
  ...DEFAULT_FEATURE_FLAGS,
  ...DEFAULT_MAINTENANCE_MODES,
  ...DEFAULT_URLS,
  ...DEFAULT_OTHER_STRINGS,
  ...DEFAULT_LIMITS,
};
