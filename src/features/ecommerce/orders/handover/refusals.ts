import type { ChosenPoint } from './point/selectPoint';
import type { ChosenWindow } from './windows/chosenWindow';

/** A point can't hand over these lines of the basket. With a time slot it was chosen for an order being changed. */
export type UnavailableForPoint = Omit<ChosenPoint, 'orderItemsToDelete'> & {
  orderItemIds: string[];
  handoverWindowDate?: string;
  handoverWindowStartTime?: string;
  handoverWindowEndTime?: string;
};

/** The promotions of these lines are over by the time that was chosen. The rest repeats the choice. */
export type ExpiredPromotions = ChosenWindow & {
  orderItems: { productName?: string | null; promoStrapLine?: string | null }[];
};
