/*
 * Shows one ingredient on its way to a shopping list, as a product tile if a product was found and
 * as plain text otherwise. Both forms report creation, changes and removal through the same three
 * handlers, with the ingredient's name as the key. Nothing is written to the real list here: the
 * tile gets a temporary item built from the selection. Units are mapped in both directions, as the
 * tile and the selection use different kinds.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { DKMProductTile, useTileActivation } from '@/features/lists';
import {
  mapOrderUnitToUnit,
  mapUnitToOrderUnit,
  ProductButton,
  ShopsProductActionSheet,
} from '@/features/products';
import { ProductGenericTermListItem } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import type { StoreProposal } from '../productize/productizedIngredients';
import type { IngredientRow } from '../productize/VerifyIngredients';
import type { ListForIngredients } from '../screens';
import { generateTemporaryShoppingListItem } from './temporaryListItem';

type Props = IngredientRow<StoreProposal> & ListForIngredients;

/** What goes on the list for an ingredient: a product, or the ingredient in its own words. */
export const IngredientsToShoppingListListItem = memo(function IngredientsToShoppingListListItem(
  props: Props,
) {
  const navigation = useNavigation();
  const { ingredient, selectedIngredient, shoppingListType, shoppingListId } = props;
  const { handleCreateItemInList, handleUpdateItemInList, handleDeleteItemInList } = props;
  const product = selectedIngredient?.selectedProduct?.product;
  // An ingredient without a product can still go on the list in its own words. The return stays
  // below the navigation hook, so that the hook runs in either case.
  if (!product) return <TextIngredient {...props} />;

  // Without a quantity, or with 0, the tile gets undefined and shows the product as not on the
  // list. The alternatives then have no current choice to mark either.
  const productInDkmList = selectedIngredient.quantity
    ? generateTemporaryShoppingListItem(ingredient, selectedIngredient)
    : undefined;
  return (
    <DKMProductTile
      product={product}
      productInDkmList={productInDkmList}
      badge={{ text: `"${ingredient}"` }}
      showAvailabilityChannels={shoppingListType === 'transversal'}
      isPromotionClickable={false}
      showCombineText={false}
      onCreate={({ quantity, unit }) => {
        // Creates the entry first and then sets the amount on it. If the tile passes no quantity,
        // the entry stays as it was created. Without a unit that can be mapped, the unit of the
        // selection is used.
        handleCreateItemInList({ ingredient });
        // Where there is a choice of units, the customer has made it by now.
        if (quantity)
          handleUpdateItemInList({
            ingredient,
            quantity,
            orderUnit: mapUnitToOrderUnit(unit ?? undefined) ?? selectedIngredient.orderUnit,
          });
      }}
      onUpdate={({ variables: { quantity, unit } }) =>
        handleUpdateItemInList({ ingredient, quantity, orderUnit: mapUnitToOrderUnit(unit) })
      }
      onDelete={() => handleDeleteItemInList({ ingredient })}
      onPressFindAlternatives={() =>
        navigation.navigate('INGREDIENTS_TO_SHOPPING_LIST_PRODUCT_SWAP_SCREEN', {
          ingredientName: ingredient,
          productInDkmList,
          shoppingListType,
          shoppingListId,
        })
      }
    />
  );
});

/**
 * The defaults let a row work without any selection: the quantity is then 0, which the button
 * takes as not on the list.
 */
function TextIngredient({
  ingredient,
  selectedIngredient: { quantity = 0, orderUnit } = {},
  handleCreateItemInList,
  handleUpdateItemInList,
  handleDeleteItemInList,
}: Omit<Props, 'selectedIngredient'> & {
  /**
   * Looser than in the row's own props, since the quantity and the unit may both be missing here.
   */
  selectedIngredient?: Partial<NonNullable<Props['selectedIngredient']>>;
}) {
  const { t } = useTranslation();
  // Activation goes by the ingredient's name. Being active isn't enough for the action sheet,
  // which also needs a quantity above 0: a row at 0 shows it only once creation has raised the
  // quantity, and loses it when the quantity is back at 0.
  const { isActive, activate, deactivate } = useTileActivation(ingredient);
  return (
    <ProductGenericTermListItem
      searchTerm={ingredient}
      subTitle={t(
        'Recipe.Detail.Tabs.Ingredients.AddToList.Dkm.Steps.Verify.NotFoundProducts.Subtitle',
        { name: ingredient },
      )}
      renderButtonComponent={
        <ProductButton
          isExistingListItem={quantity > 0}
          quantity={quantity}
          unit={mapOrderUnitToUnit(orderUnit)}
          onPressProductButton={activate}
          onCreate={() => handleCreateItemInList({ ingredient })}
        />
      }
      renderActionsheetComponent={
        isActive &&
        quantity > 0 && (
          <ShopsProductActionSheet
            initialQuantity={quantity}
            initialOrderUnit={orderUnit}
            onUpdate={(newQuantity, newUnit) =>
              handleUpdateItemInList({ ingredient, quantity: newQuantity, orderUnit: newUnit })
            }
            onDelete={() => handleDeleteItemInList({ ingredient })}
            onClose={deactivate}
          />
        )
      }
    />
  );
}
