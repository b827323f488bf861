import { useFocusEffect } from '@react-navigation/native';
import { focusManager, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';

type Shown = {
  queryKey: QueryKey;
  /** Somebody else may have changed it. */
  isShared: () => boolean | null | undefined;
};

/** Nobody can have done much since. */
const JUST_NOW = 5_000;

/** Who opens something shared, or comes back to the app with it, sees what the others have done meanwhile. */
export function useOthersChanges({ queryKey, isShared }: Shown): void {
  const client = useQueryClient();
  const look = useLatestCallback(() => {
    if (!isShared()) return;
    void client.invalidateQueries({
      queryKey,
      predicate: ({ state }) => state.dataUpdatedAt < Date.now() - JUST_NOW,
    });
  });
  useFocusEffect(
    useCallback(() => {
      look();
      return focusManager.subscribe((isFocused) => {
        if (isFocused) look();
      });
    }, [look]),
  );
}
