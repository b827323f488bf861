import { useStore } from '@/app/store/useStore';

/** What a developer has chosen to play on this device. */
export const useDebugValues = () =>
  useStore((state) => ({
    mockFuellingLocationEnabled: state.mockFuellingLocationEnabled,
    mockFuellingLocation: state.mockFuellingLocation,
    mockFuellingV1Scenarios: state.mockFuellingV1Scenarios,
    isChargingTransactionMocked: state.isChargingTransactionMocked,
    isRiloRunningAgainstDKM: state.isRiloRunningAgainstDKM,
  }));
