import { useState } from 'react';
import { EnergyType } from '@/api/schema/enums';
import type { UnansweredStart } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';

const MINUTES = 60_000;

/** For how long a session can run that began then, in milliseconds. Cars charge through the night. */
const LONGEST = { [EnergyType.Fuel]: 10 * MINUTES, [EnergyType.Charge]: 12 * 60 * MINUTES };

/** It may have begun a session that nobody has heard of. A second press at the same pump or plug finds it. */
export function useLostStart(): UnansweredStart | null {
  const { unansweredStart } = useCurrentEnergyTransaction();
  const [now] = useState(Date.now);
  if (!unansweredStart) return null;
  const { askedAt, energyType } = unansweredStart;
  return now - askedAt < LONGEST[energyType] ? unansweredStart : null;
}

/** The same for one station: the id of the pump or plug. */
export function useLostOutlet(energyStationId: string | number): string | undefined {
  const lost = useLostStart();
  return lost?.energyStationId === String(energyStationId) ? lost.outletId : undefined;
}
