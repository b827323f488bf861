import { createContext, type ReactNode, use, useCallback, useMemo, useState } from 'react';
import { usePektoBasketActions } from '@/features/ecommerce/toBasket';

type ProductTiles = ReturnType<typeof usePektoBasketActions> & {
  /** The product whose sheet is open. */
  activeProductId: string | undefined;
  setActiveProductId: (productId: string | undefined) => void;
};

const PektoProductTilesContext = createContext<ProductTiles | null>(null);

type PektoProductTilesProviderProps = {
  /** Prices are on the screen: the server counts them again with each change. */
  shouldUpdateBasketPrice?: boolean;
  children: ReactNode;
};

/**
 * Stands around the tiles of a list. One of them has its sheet open at a time. What is done to the basket is done here
 * and not in the tiles, because it has to survive them: while an order is reopened, the list is a skeleton.
 */
export function PektoProductTilesProvider({
  shouldUpdateBasketPrice,
  children,
}: PektoProductTilesProviderProps) {
  const [activeProductId, setActiveProductId] = useState<string>();
  const closeSheet = useCallback(() => setActiveProductId(undefined), []);
  const actions = usePektoBasketActions({
    shouldUpdateBasketPrice,
    onErrorAddToBasket: closeSheet,
  });
  const tiles = useMemo(
    () => ({ ...actions, activeProductId, setActiveProductId }),
    [actions, activeProductId],
  );
  return <PektoProductTilesContext value={tiles}>{children}</PektoProductTilesContext>;
}

export function usePektoProductTiles(): ProductTiles {
  const tiles = use(PektoProductTilesContext);
  if (!tiles)
    throw new Error('Tiles of the web shop need a PektoProductTilesProvider around them.');
  return tiles;
}
