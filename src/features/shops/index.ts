export { DkmOnboardedGuard } from './guards/DkmOnboardedGuard';
export { RiloOnboardedGuard } from './guards/RiloOnboardedGuard';
export { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from './maintenance';
export {
  useDKMActionsForYouProducts,
  useDKMLastReceipt,
  useDKMSmartShoppingList,
} from './personalProducts/personalProducts';
export { useDKMMostBoughtProducts } from './personalProducts/useDKMMostBoughtProducts';
