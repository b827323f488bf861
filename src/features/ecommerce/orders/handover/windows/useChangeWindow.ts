import { useQueryClient } from '@tanstack/react-query';
import type { ChangeKind } from '@/app/cache/changes/defineChange';
import { isClientError } from '@/app/server/clientError';
import { PEKTO_HANDOVER_WINDOW_KEYS } from '../queryKeys';
import type { ChosenWindow } from './chosenWindow';
import { handoverWindowChangedHandler } from './handoverWindowChangedHandler';
import type { ReservedSlot } from './reserveWindow';

type Callbacks = { onFailure: (error: unknown) => void; onSuccess?: () => void };

/** Sends a time slot, and leads on once everything that depends on it has come. */
export function useChangeWindow(change: ChangeKind<ChosenWindow, ReservedSlot>) {
  const client = useQueryClient();
  return async (wanted: ChosenWindow, { onFailure, onSuccess }: Callbacks): Promise<void> => {
    try {
      const slot = await change(wanted).answer;
      if (slot) await handoverWindowChangedHandler(client, slot.date, slot.start, slot.end);
    } catch (error) {
      // The time can have sold out, or be over.
      if (isClientError(error))
        void client.invalidateQueries({
          queryKey: PEKTO_HANDOVER_WINDOW_KEYS.pektoGetAvailableHandoverWindows(),
        });
      onFailure(error);
      return;
    }
    onSuccess?.();
  };
}
