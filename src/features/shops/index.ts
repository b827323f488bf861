export { DkmOnboardedGuard } from './guards/DkmOnboardedGuard';
export { RiloOnboardedGuard } from './guards/RiloOnboardedGuard';
export { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from './maintenance';
export { DKMActionsForYouSwimLane } from './personalProducts/DKMActionsForYouSwimLane';
export {
  useDKMActionsForYouProducts,
  useDKMLastReceipt,
  useDKMSmartShoppingList,
} from './personalProducts/personalProducts';
export { useDKMMostBoughtProducts } from './personalProducts/useDKMMostBoughtProducts';
