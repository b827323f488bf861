export { DkmOnboardedGuard } from './guards/DkmOnboardedGuard';
export { RiloOnboardedGuard } from './guards/RiloOnboardedGuard';
export { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from './maintenance';
