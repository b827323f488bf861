import { useCallback } from 'react';
import { setCommunicationPreference } from './communicationChanges';
import { useCommunicationPreferences } from './useCommunicationPreferences';

/** Switches all kinds of messages at once. Each is a change of its own: one that is refused takes back only itself. */
export function useUpdateAllCommunicationPreference() {
  const { preferences, isKnown, isLoading, refetch } = useCommunicationPreferences();

  /** Asked for before the preferences are there, it waits for them. */
  const updatePreferences = useCallback(
    async (value: boolean) => {
      const all = preferences.length
        ? preferences
        : (await refetch({ cancelRefetch: false })).data?.communicationPreferences;
      for (const { type, label, isChecked } of all ?? [])
        if (isChecked !== value) setCommunicationPreference({ type, value, label: label ?? '' });
    },
    [preferences, refetch],
  );
  return { preferences, isKnown, isLoading, refetch, updatePreferences };
}
