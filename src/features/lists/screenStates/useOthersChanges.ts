import { useFocusEffect } from '@react-navigation/native';
import { focusManager, onlineManager, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';

type Shown = {
  queryKey: QueryKey;
  /** Somebody else may have changed it. */
  isShared: () => boolean | null | undefined;
};

/**
 * Who opens something shared, or comes back to the app or to the network with it, sees what the others have done
 * meanwhile.
 */
export function useOthersChanges({ queryKey, isShared }: Shown): void {
  const client = useQueryClient();
  const look = useLatestCallback(() => {
    if (!isShared()) return;
    // However young the answer is. One that is on its way will do: a screen that opens has just asked for it.
    void client.invalidateQueries({ queryKey }, { cancelRefetch: false });
  });
  useFocusEffect(
    useCallback(() => {
      look();
      const lookIf = (isBack: boolean) => {
        if (isBack) look();
      };
      const stops = [focusManager.subscribe(lookIf), onlineManager.subscribe(lookIf)];
      return () => stops.forEach((stop) => stop());
    }, [look]),
  );
}
