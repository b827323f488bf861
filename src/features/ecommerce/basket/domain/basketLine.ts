import type { GetPektoBasketQuery, PektoBasketItemFragment } from '@/api/schema';

export type PektoBasketItem = PektoBasketItemFragment;
export type PektoBasket = NonNullable<GetPektoBasketQuery['pektoBasket']>;

/** A line that was made here has this instead of a child product until the server has been asked again. */
export const NOT_ASKED_YET = '';

export const isKnownToServer = (line: Pick<PektoBasketItem, 'childProductId'>) =>
  line.childProductId !== NOT_ASKED_YET;

type Amount = Pick<PektoBasketItem, 'orderUnit' | 'quantity'>;

export const isSameAmount = (one: Amount, other: Amount | undefined) =>
  one.quantity === other?.quantity && one.orderUnit === other.orderUnit;
