import { PektoWarningCodeType } from '@/api/schema/enums';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import type { PektoBasket } from './basketLine';

const LIMIT_WARNINGS: readonly unknown[] = [
  PektoWarningCodeType.OrderLimitsExceededCollect,
  PektoWarningCodeType.OrderLimitsExceededHomeDelivery,
];

/** Why the basket is too heavy or too large for its handover. */
export const getOrderLimitExceededWarningMessage = (
  warnings: PektoBasket['warnings'] | undefined,
): string | null | undefined =>
  warnings?.find(({ code }) => LIMIT_WARNINGS.includes(code))?.message;

export const isOrderLimitExceededError = (error: unknown) =>
  getFirstErrorExtensions(error)?.type === 'ORDER_LIMITS_EXCEEDED';

export const isCartMaxQuantityExceededError = (error: unknown) =>
  getFirstErrorExtensions(error)?.type === 'CART_MAX_QUANTITY_EXCEEDED';

/** Ask `isOrderLimitExceededError` first. */
export const getIsOrderLimitExceededError = (error: unknown): string =>
  String(getFirstErrorExtensions(error)?.message ?? '');

/** The same with the articles that are too much. */
export const getOrderLimitExceededInfo = (error: unknown) => ({
  message: getIsOrderLimitExceededError(error),
  technicalArticleIds: getFirstErrorExtensions(error)?.technicalArticleIds as string[] | undefined,
});
