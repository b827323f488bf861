/*
 * Draws one product among the mixed results and ties it to the customer's shopping list. The
 * product's line on that list is looked up by article number; adding creates the line, or unchecks
 * it when it is already there, and activates the tile. An active tile with a line shows a sheet
 * whose changes and removals go to that same line. Without a list to fill, adding opens the list
 * picker instead.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { ListSubTypeV2, OrderUnit, Unit } from '@/api/schema/enums';
import { ProductChannelAvailability, useShowPektoBasket } from '@/features/ecommerce/basket';
import { useFavoriteActions, useIsFavoriteProduct } from '@/features/favorites';
import {
  type ListableProduct,
  TransversalListItem,
  useShoppingListItem,
  useShoppingListItemsActions,
  useShoppingListPickerBottomSheet,
  useTileActivation,
} from '@/features/lists';
import {
  DkmTransversalYeltoBasicProduct,
  FavoriteProductButton,
  mapOrderUnitToUnit,
  mapUnitToOrderUnit,
  ShopsProductActionSheet,
} from '@/features/products';
import { getPageName } from '@/navigation/pageName';

type TransversalSearchTransversalResultProps = {
  item: ListableProduct;
  /** Where it stands among the results. */
  index: number;
  /**
   * Undefined sends the add button to the list picker. It is also handed on to the product page.
   */
  listId: string | undefined;
};

/**
 * Shared by the picker and the list actions, and kept outside the component so that it is the same
 * object at each render. Updates spread it and add their own list_method.
 */
const TRACKING = { list: 'search results' };
const ORDER_UNITS = [OrderUnit.Piece, OrderUnit.Weight];

/**
 * A row is skipped when its product, index and listId are the same as before, so the parent should
 * keep passing the same product object. The hooks inside can still redraw it.
 */
export const TransversalSearchTransversalResult = memo(function TransversalSearchTransversalResult({
  item: product,
  index,
  listId,
}: TransversalSearchTransversalResultProps) {
  const navigation = useNavigation();
  // Rebuilt only for another product object; the picker and the product page both receive this
  // model.
  const model = useMemo(() => DkmTransversalYeltoBasicProduct.fromProductItem(product), [product]);
  const { technicalArticleNumber } = product;
  const list = { listId, listSubType: ListSubTypeV2.Transversal };
  // In a state other than 'some', listItem below is undefined: add then takes the create branch
  // and no sheet is drawn.
  const line = useShoppingListItem({ ...list, technicalArticleNumber });
  // While the list isn't known a press waits for it.
  const listItem = line.is === 'some' ? line.value : undefined;
  const actions = useShoppingListItemsActions(list);
  const { isActive, activate, deactivate } = useTileActivation(technicalArticleNumber, index);
  const { isFavoriteProduct: isFavorite } = useIsFavoriteProduct(technicalArticleNumber);
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  const showPektoBasket = useShowPektoBasket({
    channelAvailability: product.channelAvailabilityV2,
  });
  const { showShoppingListPickerBottomSheet } = useShoppingListPickerBottomSheet({
    item: model,
    tracking: TRACKING,
    addToPektoBasketTracking: getAddToPektoBasketTracking(index),
    showPektoBasket,
  });
  // The empty object lets this work without a line; quantity and unitCode are then undefined.
  const { quantity, unitCode } = listItem?.product ?? {};
  const pressed = { item: listItem, isSwipeAction: false };

  const add = () => {
    // Leaves before activate, so the tile stays as it was while the customer chooses a list.
    if (!listId) return showShoppingListPickerBottomSheet();
    // The line may not exist yet at this point. The sheet needs both isActive and listItem, so
    // after a create it appears once the new line has come through.
    activate();
    // A product is not put on the list twice: if its line has quantity 3, pressing add sends an
    // uncheck for that line and no create.
    if (!listItem) actions.createListItem({ variables: { product }, tracking: TRACKING });
    else actions.uncheckListItem({ variables: pressed, tracking: TRACKING });
  };
  return (
    <TransversalListItem
      product={product}
      transversalListItem={listItem}
      onPressListItem={() =>
        navigation.navigate('TRANSVERSAL_PRODUCT_DETAIL_SCREEN', {
          product: model,
          listId,
          trackingName: getPageName('TRANSVERSAL_PRODUCT_DETAIL_SCREEN', model.name),
        })
      }
      onPressAddToList={add}
      onPressActionInfoButton={activate}
      availabilityChannels={
        <ProductChannelAvailability
          variant="small"
          channelAvailability={product.channelAvailabilityV2}
        />
      }
      favoriteButton={
        <FavoriteProductButton
          isFavorite={isFavorite}
          onPress={() => handleToggleFavoriteProduct({ isFavorite, product })}
        />
      }
      actionSheet={
        isActive &&
        listItem && (
          <ShopsProductActionSheet
            canChooseUnits={product.orderUnit === Unit.PieceOrKilogram}
            orderUnits={ORDER_UNITS}
            initialQuantity={quantity}
            initialOrderUnit={mapUnitToOrderUnit(unitCode)}
            onUpdate={(newQuantity, orderUnit, list_method) =>
              actions.updateListItem({
                variables: {
                  item: listItem,
                  quantity: newQuantity,
                  unit: mapOrderUnitToUnit(orderUnit),
                },
                tracking: { ...TRACKING, list_method },
              })
            }
            onDelete={() => actions.deleteListItem({ variables: pressed, tracking: TRACKING })}
            onClose={deactivate}
          />
        )
      }
    />
  );
});

/** Positions in the basket's reports count from 0. */
const getAddToPektoBasketTracking = (index = 0) => ({
  cartMethod: 'click: transversal button',
  productList: 'search results',
  productPosition: index,
});
