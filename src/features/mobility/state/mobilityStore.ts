import type { GetFuellingTransactionStatusQuery } from '@/api/schema';
import { EnergyType } from '@/api/schema/enums';
import { storeStorage } from '@/app/storage/storeStorage';
import { createPersistedStore } from '@/app/store/persistedStore';

/** A session that this device has started and not closed yet. */
export type EnergyTransaction = {
  transactionId: string;
  /** What stands on the pump or the plug; empty when that isn't known. */
  activatedSocketLabel: string;
  energyStationId: string;
  energyType: EnergyType;
};

/** A pump or a plug that shall start. */
export type EnergyStart = Omit<EnergyTransaction, 'transactionId'> & { outletId: string };

export type SentStart = EnergyStart & {
  /** The account's last fuelling before the press; undefined when nobody could tell. */
  formerId?: string | null;
};

/** With the moment at which it was sent, in milliseconds. */
export type UnansweredStart = SentStart & { askedAt: number };

export type CompletedFuelling = Extract<
  GetFuellingTransactionStatusQuery['fuellingTransactionStatus'],
  { __typename: 'FuelCompletedTransactionStatus' }
>;

export type EnergySession = {
  currentTransaction: EnergyTransaction | null;
  /** How a fuelling has ended, for as long as its confirmation shows. */
  currentCompletedTransactionStatus: CompletedFuelling | null;
  /** The confirmation shows again after a restart, but analytics hears of the order once. */
  isOrderCounted: boolean;
  /** It may have begun a session that this device doesn't know: the answer got lost. */
  unansweredStart: UnansweredStart | null;
};

type MobilityState = {
  /** What the map shows. */
  energyFilterType: EnergyType;
  /** By customer: whoever signs in next can neither see nor stop the session of the one before. */
  sessions: Record<string, EnergySession>;
  setEnergyFilterType(type: EnergyType): void;
  resetFilterIfNotAllowed(allowed: AllowedTypes): void;
  changeSession(customer: string, change: Partial<EnergySession>): void;
  clearSession(customer: string): void;
};

type AllowedTypes = { hasChargingEnabled: boolean; hasFuellingEnabled: boolean };

export const NO_SESSION: EnergySession = {
  currentTransaction: null,
  currentCompletedTransactionStatus: null,
  isOrderCounted: false,
  unansweredStart: null,
};

/** What has to survive that the app is closed while petrol or current flows. */
export const useMobilityStore = createPersistedStore<MobilityState>(
  (set) => ({
    energyFilterType: EnergyType.Fuel,
    sessions: {},
    setEnergyFilterType: (energyFilterType) => set({ energyFilterType }),
    resetFilterIfNotAllowed: (allowed) =>
      set(({ energyFilterType }) => ({
        energyFilterType: pickAllowedType(energyFilterType, allowed),
      })),
    changeSession: (customer, change) =>
      set(({ sessions }) => ({
        sessions: { ...sessions, [customer]: { ...NO_SESSION, ...sessions[customer], ...change } },
      })),
    clearSession: (customer) =>
      set(({ sessions: { [customer]: _closed, ...others } }) => ({ sessions: others })),
  }),
  { name: 'mobility-store', storage: storeStorage },
);

export const useHasHydrated = () => useMobilityStore((state) => state._hasHydrated);

/** Who may neither fuel nor charge sees the petrol stations. */
function pickAllowedType(
  current: EnergyType,
  { hasChargingEnabled, hasFuellingEnabled }: AllowedTypes,
): EnergyType {
  const isAllowed = current === EnergyType.Fuel ? hasFuellingEnabled : hasChargingEnabled;
  if (isAllowed) return current;
  return hasFuellingEnabled || !hasChargingEnabled ? EnergyType.Fuel : EnergyType.Charge;
}
