import { useState } from 'react';
import { judge } from '@/app/cache/changes/judge';
import type { EnergyType } from '@/api/schema/enums';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';

/**
 * The session of this kind that a screen shows. It stays the same when the session is closed, so that its end can be
 * read; the next session begins with no answer at all.
 */
export function useFollowedTransaction(energyType: EnergyType) {
  const { currentTransaction, clearTransaction } = useCurrentEnergyTransaction();
  const current =
    currentTransaction?.energyType === energyType ? currentTransaction.transactionId : '';
  const [followed, follow] = useState(current);
  if (current && current !== followed) follow(current);
  const transactionId = current || followed;
  return {
    transactionId,
    isOpen: current !== '',
    /** Whatever runs by now stays. */
    close: () => {
      if (current === transactionId) clearTransaction();
    },
  };
}

/** The server itself says that there is no such session: it can't end any more, and would bar the next one. */
export const isUnknownSession = (error: unknown) => judge(error, true) === 'accepted';
