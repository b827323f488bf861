export { DkmOnboardedGuard } from './DkmOnboardedGuard';
export { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from './maintenance';
export { RiloOnboardedGuard } from './RiloOnboardedGuard';
