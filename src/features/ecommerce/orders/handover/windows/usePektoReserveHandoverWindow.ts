/*
 * Reserves a slot through `useChangeWindow` and sorts the failures. Expired promotions go to the
 * caller if it handles them, and anything else is told to the customer with the given message.
 */
import { useTellFailure } from '@/app/errors/useTellFailure';
import { createPendingCounter } from '@/app/helpers/createPendingCounter';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import type { ExpiredPromotions } from '../refusals';
import type { ChosenWindow } from './chosenWindow';
import { reserveWindow } from './reserveWindow';
import { useChangeWindow } from './useChangeWindow';

type Options = {
  errorMessage: string;
  onExpiredPromotionsError?: (refusal: ExpiredPromotions) => void;
  onSuccess?: () => void;
};

/**
 * Lives outside the hook, so each component using it reads the same pending state.
 */
const reserving = createPendingCounter();

/** Reserves a time slot for the open basket. */
export function usePektoReserveHandoverWindow({
  errorMessage,
  onExpiredPromotionsError,
  onSuccess,
}: Options) {
  const reserve = useChangeWindow(reserveWindow);
  const tellFailure = useTellFailure();

  const handleReserveHandoverWindow = (wanted: ChosenWindow) => {
    const onFailure = (error: unknown) => {
      const { type, orderItems } = getFirstErrorExtensions(error) ?? {};
      if (type === 'INVALID_PROMOTIONS' && onExpiredPromotionsError) {
        // The whole choice goes along with the expired lines, so the same slot can be asked for
        // again.
        onExpiredPromotionsError({
          ...wanted,
          orderItems: orderItems as ExpiredPromotions['orderItems'],
        });
        return;
      }
      const topic = 'something went wrong while reserving a pekto timeslot';
      tellFailure(error, { message: errorMessage, topic });
    };
    // This promise also resolves after a failure, which goes to `onFailure` instead. On success it
    // includes the wait for the new basket.
    reserving.countIn(reserve(wanted, { onFailure, onSuccess }));
  };
  return { handleReserveHandoverWindow, isReservingHandoverWindow: reserving.useIsPending() };
}
