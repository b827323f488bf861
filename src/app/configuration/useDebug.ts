/*
 * Gives access to the debug settings kept in the app store. The hooks subscribe to their own part
 * of the state, while the plain getter reads the flags at the moment of the call, for code that
 * can't use hooks. Changes go through the store's own setters, handed out together.
 */
import { useStore } from '@/app/store/useStore';

export const getDebugFlags = () => useStore.getState().debugFlags;
export const useDebugFlags = () => useStore((state) => state.debugFlags);

/** The developer tab is offered. */
export const useIsDebuggingAllowed = () => useStore((state) => state.debuggingAllowed);

/**
 * Null while the switch is off, even if a location is stored, so callers needn't look at the
 * switch themselves.
 */
export const useMockFuellingLocation = () =>
  useStore(({ mockFuellingLocationEnabled, mockFuellingLocation }) =>
    mockFuellingLocationEnabled ? mockFuellingLocation : null,
  );

export const useIsMockFuellingV1ScenariosEnabled = () =>
  useStore((state) => state.mockFuellingV1Scenarios);

export const useIsChargingTransactionMocked = () =>
  useStore((state) => state.isChargingTransactionMocked);

/** The second brand shows the main brand's store and products. */
export const useIsRiloRunningAgainstDKM = () => useStore((state) => state.isRiloRunningAgainstDKM);

export const useDebugActions = () =>
  useStore((state) => ({
    setDebugFeatureFlags: state.setDebugFeatureFlags,
    setDebuggingAllowed: state.setDebuggingAllowed,
    setMockFuellingLocationEnabled: state.setMockFuellingLocationEnabled,
    setMockFuellingLocation: state.setMockFuellingLocation,
    setMockFuellingV1Scenarios: state.setMockFuellingV1Scenarios,
    setIsChargingTransactionMocked: state.setIsChargingTransactionMocked,
    setIsRiloRunningAgainstDKM: state.setIsRiloRunningAgainstDKM,
  }));
