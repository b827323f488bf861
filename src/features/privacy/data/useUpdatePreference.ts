import { useCallback } from 'react';
import type { PreferenceSets } from '@/api/schema';
import { type SetPreference, setPreference } from './preferenceChanges';

/** Changes one preference of a set. It shows at once; offline it waits for the network, also over a restart. */
export const useUpdatePreference = (preferenceSetCode: PreferenceSets) =>
  useCallback(
    (preference: Omit<SetPreference, 'preferenceSetCode'>) =>
      void setPreference({ preferenceSetCode, ...preference }),
    [preferenceSetCode],
  );
