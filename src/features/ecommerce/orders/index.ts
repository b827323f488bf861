export { PektoOnboardedGuard } from './components/PektoOnboardedGuard';
export { PEKTO_ORDER_MANAGEMENT_KEYS } from './data/queryKeys';
export { usePektoAmendOrder } from './data/usePektoAmendOrder';
export { usePektoOrderDetailOrder } from './data/usePektoOrderDetailOrder';
export { handlePektoAmendOrderInteractionAnalytics } from './analytics/handlePektoAmendOrderInteractionAnalytics';
export { usePektoOnboarding } from './onboarding/usePektoOnboarding';
export { usePektoRequireHandoverPointAlert } from './onboarding/usePektoRequireHandoverPointAlert';
