/*
 * Sends another time slot for an order being amended and directs each kind of refusal to its own
 * callback. Unavailable products, expired promotions and an exceeded order limit are tried in that
 * order. A refusal whose callback is absent falls through to the general failure message.
 */
import { useTellFailure } from '@/app/errors/useTellFailure';
import { createPendingCounter } from '@/app/helpers/createPendingCounter';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { isOrderLimitExceededError } from '@/features/ecommerce/basket';
import type { ExpiredPromotions, UnavailableForPoint } from '../refusals';
import type { ChosenWindow } from './chosenWindow';
import { validateWindow } from './reserveWindow';
import { useChangeWindow } from './useChangeWindow';

type Options = {
  errorMessage: string;
  onOrderItemsNotAvailable?: (details: UnavailableForPoint) => void;
  onOrderLimitExceededError?: (message: string) => void;
  onExpiredPromotionsError?: (refusal: ExpiredPromotions) => void;
  onSuccess?: () => void;
};

/**
 * Counted apart from reservations of a new basket, and shared by all users of this hook.
 */
const validating = createPendingCounter();

/** Gives an order that is being changed another time slot, and maybe another point. */
export function usePektoValidateHandoverWindow({
  errorMessage,
  onOrderItemsNotAvailable,
  onOrderLimitExceededError,
  onExpiredPromotionsError,
  onSuccess,
}: Options) {
  const validate = useChangeWindow(validateWindow);
  const tellFailure = useTellFailure();

  const handleValidateHandoverWindow = (wanted: ChosenWindow) => {
    const onFailure = (error: unknown) => {
      // An error without extensions gives an empty object. Its type is then undefined, so only the
      // order limit check or the general message can apply.
      const { type, message, orderItems } = getFirstErrorExtensions(error) ?? {};
      if (type === 'UNAVAILABLE_PRODUCTS' && onOrderItemsNotAvailable) {
        // Reduces the lines to their ids, so one with `orderItemId` 'milk' becomes 'milk'. Point,
        // slot and address are repeated from the request, because the choice has to be sent again
        // together with the products to delete.
        onOrderItemsNotAvailable({
          orderItemIds: (orderItems as { orderItemId: string }[]).map(
            ({ orderItemId }) => orderItemId,
          ),
          handoverPointId: wanted.handoverPointId,
          handoverPointName: wanted.handoverPointName ?? '',
          handoverPointService: wanted.serviceType,
          handoverWindowDate: wanted.date,
          handoverWindowStartTime: wanted.startTime,
          handoverWindowEndTime: wanted.endTime,
          zipCode: wanted.zipCode,
          contactNickname: wanted.contactNickname,
        });
      } else if (type === 'INVALID_PROMOTIONS' && onExpiredPromotionsError) {
        onExpiredPromotionsError({
          ...wanted,
          orderItems: orderItems as ExpiredPromotions['orderItems'],
        });
      } else if (isOrderLimitExceededError(error) && onOrderLimitExceededError) {
        // This case is recognised from the error itself rather than from `type`; the server's text
        // is passed on for the caller to show.
        onOrderLimitExceededError(message ?? '');
      } else {
        const topic = 'something went wrong while validating a pekto timeslot';
        tellFailure(error, { message: errorMessage, topic });
      }
    };
    // Pending lasts until the change has settled and, on success, the basket has been fetched
    // again. Failures do not reject here, as `useChangeWindow` hands them to `onFailure`.
    validating.countIn(validate(wanted, { onFailure, onSuccess }));
  };
  return { handleValidateHandoverWindow, isValidatingHandoverWindow: validating.useIsPending() };
}
