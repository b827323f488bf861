import { useFuelStatus } from '../device/useFuelStatus';
import { useFuelDiscount } from './discount/useFuelDiscount';
import { useFuelHistory } from './history/useFuelHistory';

/** Whether the customer can fuel, and what they have fuelled. */
export function useFuellingStatus() {
  const { fuelStatus, isLoading, isError, retry, hasFuellingSetup } = useFuelStatus();
  const history = useFuelHistory();
  return {
    recentHistory: history.recentHistory,
    isLoadingHistory: history.isLoading,
    isError: history.isError,
    retryHistory: history.refetch,
    hasFuellingSetup,
    isEnrolled: fuelStatus?.securelyEnrolled,
    isLoadingFuelStatus: isLoading,
    isErrorStatus: isError,
    retryStatus: retry,
    discount: useFuelDiscount(),
  };
}
