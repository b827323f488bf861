import { useCallback, useMemo } from 'react';
import type { OrderUnit } from '@/api/schema/enums';
import {
  generateTemporaryBasketItem,
  usePektoBasketContextHasPreviouslyBoughtProduct,
} from '@/features/ecommerce/basket';
import {
  AlternativesList,
  type AlternativesListProps,
  type YeltoBasicProduct,
} from '@/features/products';
import { PektoProductTile } from '../tiles/PektoProductTile';

/** How much of a product is chosen, by its id. */
export type ChosenAmounts = Readonly<Record<string, { orderUnit: OrderUnit; quantity: number }>>;

type PektoAlternativesListProps = Omit<
  AlternativesListProps<YeltoBasicProduct>,
  'getId' | 'renderProduct'
> & {
  /** These can't be chosen again. */
  chosen?: ChosenAmounts;
  onSwap: (product: YeltoBasicProduct) => void;
  /** It is on its way into the basket: the others wait. */
  swappingId?: string;
};

const NOTHING: ChosenAmounts = {};
const ignore = () => {};

/** What the web shop has in place of another product, before anything is in the basket. */
export function PektoAlternativesList({
  chosen = NOTHING,
  onSwap,
  swappingId,
  products,
  ...list
}: PektoAlternativesListProps) {
  const hasBought = usePektoBasketContextHasPreviouslyBoughtProduct();

  const renderProduct = useCallback(
    (product: YeltoBasicProduct) => {
      const amount = chosen[product.id];
      return (
        <PektoProductTile
          product={product}
          productInBasket={
            amount && generateTemporaryBasketItem({ product, catalogId: '', ...amount })
          }
          isActionButtonDisabled={Boolean(amount) || swappingId !== undefined}
          isActionButtonLoading={swappingId === product.id}
          onSwapProductFromBasket={() => onSwap(product)}
          onPressActionButton={ignore}
          onAddOrUpdateItemInBasket={ignore}
          onDeleteProductFromBasket={ignore}
          arePromotionsClickable={false}
          showCombineText={false}
          hasPreviouslyBoughtProduct={hasBought(product.id)}
          hideUnavailableStatus
        />
      );
    },
    [chosen, hasBought, onSwap, swappingId],
  );
  // What can't be had would take the place of a product that can.
  const offered = useMemo(
    () => products.filter(({ id, isAvailable }) => isAvailable || chosen[id]),
    [chosen, products],
  );
  return (
    <AlternativesList {...list} products={offered} renderProduct={renderProduct} getId={getId} />
  );
}

const getId = ({ id }: YeltoBasicProduct) => id;
