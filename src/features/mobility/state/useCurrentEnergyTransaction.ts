/*
 * Ties the shared mobility store to whoever is signed in. The hook picks that customer's entry out
 * of the sessions and returns it merged with actions that already carry the customer's id, so
 * callers never pass an id themselves.
 */
import { useMemo } from 'react';
import { usePlatformId } from '@/identity/session/authAccessors';
import {
  type CompletedFuelling,
  type EnergyTransaction,
  NO_SESSION,
  type UnansweredStart,
  useMobilityStore,
} from './mobilityStore';

/** The session of whoever is signed in. Its actions stay with that customer, also for an answer that comes late. */
export function useCurrentEnergyTransaction() {
  const customer = usePlatformId() ?? '';
  // NO_SESSION is one shared constant: the selector must give back the same reference while
  // nothing changes, which a fresh object here would break.
  const session = useMobilityStore(({ sessions }) => sessions[customer] ?? NO_SESSION);
  const changeSession = useMobilityStore((state) => state.changeSession);
  const clearSession = useMobilityStore((state) => state.clearSession);
  const actions = useMemo(
    () => ({
      // NO_SESSION goes first, so a counted order or completed status of the session before is
      // reset together with the new transaction.
      setCurrentTransaction: (currentTransaction: EnergyTransaction) =>
        changeSession(customer, { ...NO_SESSION, currentTransaction }),
      setCurrentCompletedTransactionStatus: (status: CompletedFuelling) =>
        changeSession(customer, { currentCompletedTransactionStatus: status }),
      noteCountedOrder: () => changeSession(customer, { isOrderCounted: true }),
      setUnansweredStart: (unansweredStart: UnansweredStart | null) =>
        changeSession(customer, { unansweredStart }),
      clearTransaction: () => clearSession(customer),
    }),
    [customer, changeSession, clearSession],
  );
  return { ...session, ...actions };
}
