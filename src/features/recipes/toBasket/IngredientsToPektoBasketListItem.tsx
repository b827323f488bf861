/*
 * Shows one ingredient with the product proposed for it, or just its name if there is none. The
 * row keeps no state: the amount comes from the selected ingredient, and changes go up through the
 * handlers with the ingredient's name as the key. Which row is being changed is also decided by
 * the parent. From here the customer can go to the alternatives.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { generateTemporaryBasketItem } from '@/features/ecommerce/basket';
import { PektoProductTile } from '@/features/ecommerce/storefront';
import { ListItem } from '@/ui/lists/ListItem';
import type { PektoProposal } from '../productize/productizedIngredients';
import type { IngredientRow } from '../productize/VerifyIngredients';
import { toProduct } from './useAddProductizedPektoProducts';

type Props = IngredientRow<PektoProposal> & {
  /** Its amount is being changed. One row at a time. */
  isActive: boolean;
  /**
   * Takes the ingredient's name to open a row, and undefined to close whichever is open.
   */
  setActiveIngredient: (ingredient: string | undefined) => void;
  isDisabled: boolean;
  hasExceededOrderLimit: boolean;
};

/** What is ordered for an ingredient. */
export const IngredientsToPektoBasketListItem = memo(function IngredientsToPektoBasketListItem({
  ingredient,
  selectedIngredient,
  isActive,
  setActiveIngredient,
  isDisabled,
  hasExceededOrderLimit,
  handleCreateItemInList,
  handleUpdateItemInList,
  handleDeleteItemInList,
}: Props) {
  const navigation = useNavigation();
  // The empty object covers an ingredient without any selection, which then takes the same path as
  // one without a product.
  const { selectedProduct, orderUnit, quantity } = selectedIngredient ?? {};
  // Has to stay below useNavigation, so that the hook also runs for rows without a product.
  if (!selectedProduct)
    return (
      <ListItem bottomDivider>
        <ListItem.Content>
          <ListItem.Subtitle>{ingredient}</ListItem.Subtitle>
        </ListItem.Content>
      </ListItem>
    );

  const product = toProduct(selectedProduct);
  // A product can be proposed without being ordered. With quantity 2 the tile gets a temporary
  // item. With quantity 0, or without a unit, it gets undefined and shows the product as not in
  // the basket.
  const productInBasket =
    orderUnit && quantity
      ? generateTemporaryBasketItem({ product, orderUnit, quantity, catalogId: '' })
      : undefined;
  // The temporary item goes along so that the alternatives can mark the current choice. It is
  // undefined when the ingredient was left out, and then nothing is marked.
  const findAlternatives = () =>
    navigation.navigate('INGREDIENTS_TO_PEKTO_BASKET_PRODUCT_SWAP_SCREEN', {
      ingredientName: ingredient,
      productInBasket,
    });
  return (
    <PektoProductTile
      product={product}
      productInBasket={productInBasket}
      badge={{ text: `"${ingredient}"` }}
      onPressDisabled
      arePromotionsClickable={false}
      showCombineText={false}
      isActionButtonDisabled={isDisabled}
      isAddingToBasket={isActive}
      hasExceededOrderLimit={hasExceededOrderLimit}
      onPressActionButton={() => {
        // Only an ingredient that was left out is created again. One that already has an amount
        // keeps it, and the press just makes the row active.
        if (!productInBasket) handleCreateItemInList({ ingredient });
        setActiveIngredient(ingredient);
      }}
      onAddOrUpdateItemInBasket={(newQuantity, newUnit) =>
        handleUpdateItemInList({ ingredient, quantity: newQuantity, orderUnit: newUnit })
      }
      onDeleteProductFromBasket={() => handleDeleteItemInList({ ingredient })}
      onCloseActionSheet={() => setActiveIngredient(undefined)}
      onPressFindAlternatives={findAlternatives}
      onPressFindAlternativesFromSubheader={findAlternatives}
    />
  );
});
