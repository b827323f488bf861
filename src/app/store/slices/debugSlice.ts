import { env } from '@/app/buildSettings';
import type { SliceCreator } from '../slice';
import { FUELLING_MOCK_STATIONS, type FuellingMockStation } from './fuellingMockStations';

/** Feature flags that a developer has set by hand. */
export type DebugFlags = Record<string, boolean>;

export type DebugSlice = {
  debugFlags: DebugFlags | null;
  debuggingAllowed: boolean;
  mockFuellingLocationEnabled: boolean;
  mockFuellingLocation: FuellingMockStation;
  mockFuellingV1Scenarios: boolean;
  isChargingTransactionMocked: boolean;
  isRiloRunningAgainstDKM: boolean;
  setDebugFeatureFlags(flags: DebugFlags | null): void;
  setDebuggingAllowed(isAllowed: boolean): void;
  setMockFuellingLocationEnabled(isEnabled: boolean): void;
  setMockFuellingLocation(station: FuellingMockStation): void;
  setMockFuellingV1Scenarios(isEnabled: boolean): void;
  setIsChargingTransactionMocked(isMocked: boolean): void;
  setIsRiloRunningAgainstDKM(isRunning: boolean): void;
};

export const debugSlice: SliceCreator<DebugSlice> = (set) => ({
  debugFlags: null,
  debuggingAllowed: env.isDebugBuild,
  mockFuellingLocationEnabled: false,
  mockFuellingLocation: FUELLING_MOCK_STATIONS.HarvelMockedStation,
  mockFuellingV1Scenarios: false,
  isChargingTransactionMocked: false,
  isRiloRunningAgainstDKM: false,
  setDebugFeatureFlags: (debugFlags) => set({ debugFlags }),
  setDebuggingAllowed: (debuggingAllowed) => set({ debuggingAllowed }),
  setMockFuellingLocationEnabled: (mockFuellingLocationEnabled) =>
    set({ mockFuellingLocationEnabled }),
  setMockFuellingLocation: (mockFuellingLocation) => set({ mockFuellingLocation }),
  setMockFuellingV1Scenarios: (mockFuellingV1Scenarios) => set({ mockFuellingV1Scenarios }),
  setIsChargingTransactionMocked: (isChargingTransactionMocked) =>
    set({ isChargingTransactionMocked }),
  setIsRiloRunningAgainstDKM: (isRiloRunningAgainstDKM) => set({ isRiloRunningAgainstDKM }),
});
