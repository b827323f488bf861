import type { DEFAULT_MAINTENANCE_MODES } from './defaultRemoteConfig';
import { RemoteConfig } from './RemoteConfig';

const isOn = (key: keyof typeof DEFAULT_MAINTENANCE_MODES) =>
  RemoteConfig.getValue(key).asBoolean();

/** In components read these with `useRemoteConfig`, so that the end of the maintenance is noticed. */
export const isMaintenanceMode = () => isOn('maintenanceMode');
export const isDKMInMaintenanceMode = () => isOn('maintenanceModeDKM');
export const isRiloInMaintenanceMode = () => isOn('maintenanceModeRilo');
export const isPektoInMaintenanceMode = () => isOn('maintenanceModePekto');
export const isMobilityInMaintenanceMode = () => isOn('maintenanceModeMobility');
export const isPaymentInMaintenanceMode = () => isOn('maintenanceModePayment');
