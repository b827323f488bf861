import { useState } from 'react';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';

/** In milliseconds. Later another car may stand there. */
const RECENT = 10 * 60_000;

/** The pump or plug where a session may run that nobody has heard of: starting there again finds it. */
export function useLostOutlet(): string | undefined {
  const { unansweredStart } = useCurrentEnergyTransaction();
  const [outletId] = useState(() =>
    unansweredStart && Date.now() - unansweredStart.askedAt < RECENT
      ? unansweredStart.outletId
      : undefined,
  );
  return outletId;
}
