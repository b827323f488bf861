import { usePektoBasketContextHandoverPoint } from '@/features/ecommerce/basket';

/** Undefined while it isn't known, empty for a customer who has none. */
export function useHandoverPointId(): string | undefined {
  const handoverPoint = usePektoBasketContextHandoverPoint();
  return handoverPoint === undefined ? undefined : (handoverPoint?.id ?? '');
}
