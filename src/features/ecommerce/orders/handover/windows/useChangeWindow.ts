import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import type { ChangeKind } from '@/app/cache/changes/defineChange';
import { doOnce } from '@/app/cache/doOnce';
import { isClientError } from '@/app/server/clientError';
import { getShownContext, PEKTO_BASKET_CONTEXT_KEYS } from '@/features/ecommerce/basket';
import { PEKTO_HANDOVER_WINDOW_KEYS } from '../queryKeys';
import type { ChosenWindow } from './chosenWindow';
import { handoverWindowChangedHandler } from './handoverWindowChangedHandler';
import type { ReservedSlot } from './reserveWindow';

type Callbacks = { onFailure: (error: unknown) => void; onSuccess?: () => void };

/** Sends a time slot, and leads on once everything that depends on it has come. */
export function useChangeWindow(change: ChangeKind<ChosenWindow, ReservedSlot>) {
  const client = useQueryClient();
  return async (wanted: ChosenWindow, { onFailure, onSuccess }: Callbacks): Promise<void> => {
    const { answer } = change(wanted);
    try {
      const slot = await doOnce(
        () => answer,
        () => findSlot(client, wanted),
      );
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

/** What the server has reserved, after its answer was lost. */
async function findSlot(
  client: QueryClient,
  { handoverPointId, date, startTime, endTime }: ChosenWindow,
): Promise<ReservedSlot | undefined> {
  await client.refetchQueries({ queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext });
  const point = getShownContext()?.handoverPoint;
  const isReserved =
    point?.id === handoverPointId &&
    point.timeSlotDate === date &&
    point.timeSlotStart === startTime &&
    point.timeSlotEnd === endTime;
  return isReserved ? { date, start: startTime, end: endTime } : undefined;
}
