import { memo } from 'react';
import type { OrderUnit } from '@/api/schema/enums';
import {
  generateTemporaryBasketItem,
  usePektoBasketContextHasPreviouslyBoughtProduct,
} from '@/features/ecommerce/basket';
import { PektoProductTile } from '@/features/ecommerce/storefront';
import type { YeltoBasicProduct } from '@/features/products';

type ConvertedProductTileProps = {
  /** Names the row in the callbacks. */
  id: string;
  product: YeltoBasicProduct;
  orderUnit: OrderUnit;
  /** 0: left out. */
  quantity: number;
  /** In which unit it comes back. */
  firstOrderUnit?: OrderUnit | null;
  onUpdate: (id: string, amount: { orderUnit?: OrderUnit; quantity: number }) => void;
  /** Its amount is being changed. One row at a time. */
  isActive: boolean;
  setActiveId: (id: string | undefined) => void;
  isDisabled?: boolean;
  hasExceededOrderLimit?: boolean;
  onFindAlternatives?: (product: YeltoBasicProduct) => void;
};

/** A product that will be ordered. Its amount changes here only: nothing is in the basket yet. */
export const ConvertedProductTile = memo(function ConvertedProductTile({
  id,
  product,
  orderUnit,
  quantity,
  firstOrderUnit,
  onUpdate,
  isActive,
  setActiveId,
  isDisabled,
  hasExceededOrderLimit,
  onFindAlternatives,
}: ConvertedProductTileProps) {
  const hasBought = usePektoBasketContextHasPreviouslyBoughtProduct();
  return (
    <PektoProductTile
      product={product}
      productInBasket={
        quantity > 0
          ? generateTemporaryBasketItem({ product, orderUnit, quantity, catalogId: '' })
          : undefined
      }
      onPressDisabled
      arePromotionsClickable={false}
      showCombineText={false}
      hasPreviouslyBoughtProduct={hasBought(product.id)}
      hasExceededOrderLimit={hasExceededOrderLimit}
      isActionButtonDisabled={isDisabled}
      isAddingToBasket={isActive}
      onPressActionButton={() => {
        if (quantity === 0) onUpdate(id, { quantity: 1, orderUnit: firstOrderUnit ?? orderUnit });
        setActiveId(id);
      }}
      onAddOrUpdateItemInBasket={(newQuantity, newUnit) =>
        onUpdate(id, { quantity: newQuantity, orderUnit: newUnit })
      }
      onDeleteProductFromBasket={() => onUpdate(id, { quantity: 0 })}
      onCloseActionSheet={() => setActiveId(undefined)}
      onPressFindAlternatives={onFindAlternatives && (() => onFindAlternatives(product))}
    />
  );
});
