import type { PektoGetAvailableHandoverWindowsQuery } from '@/api/schema';
import type { ContactNickName, ServiceType } from '@/api/schema/enums';

/** A day on which a point hands over, with its time slots and what they cost. */
export type HandoverWindow = NonNullable<
  NonNullable<PektoGetAvailableHandoverWindowsQuery['pektoGetAvailableHandoverWindows']>[number]
>;
export type TimeSlot = NonNullable<NonNullable<HandoverWindow['timeSlots']>[number]>;

/** A time slot that the customer wants, as the server is asked for it. */
export type ChosenWindow = {
  handoverPointId: string;
  date: string;
  startTime: string;
  endTime: string;
  serviceType: ServiceType;
  /** False once the customer has agreed to lose promotions. */
  shouldCheckBasketPromotions?: boolean;
  /** These for an order that is being changed, whose point is chosen together with the time. */
  handoverPointName?: string;
  orderItemsToDelete?: string[];
  zipCode?: string;
  /** Which of the customer's addresses, when both have that postal code. */
  contactNickname?: ContactNickName;
};
