import type { GetPektoBasketQuery } from '@/api/schema';
import { PektoDeliveryCarrierType } from '@/api/schema/enums';
import { useSelectPektoBasket } from './useSelectPektoBasket';

const selectIsPektoBox = ({ pektoBasket }: GetPektoBasketQuery) =>
  !pektoBasket || pektoBasket.deliveryCarrierType === PektoDeliveryCarrierType.PektoBox;

/** The groceries come in our own folding boxes. */
export const useIsPektoBoxCarrierTypeBasket = (): boolean =>
  useSelectPektoBasket(selectIsPektoBox).data ?? true;
