import type { ProductInBasket } from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';

/** As much of the other product as there was of this one, if it comes in that unit. */
export const chooseAmount = (
  { orderUnit, quantity }: Pick<ProductInBasket, 'orderUnit' | 'quantity'>,
  { orderUnits }: YeltoBasicProduct,
) =>
  !orderUnits?.length || orderUnits.includes(orderUnit)
    ? { orderUnit, quantity }
    : { orderUnit: orderUnits[0]!, quantity: 1 };
