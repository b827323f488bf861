import type { GetPektoBasketQuery } from '@/api/schema';
import type { OrderUnit } from '@/api/schema/enums';
import { answerOf } from '@/app/cache/changes/wiring';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { makeTestID } from '@/app/testing/testId';
import { getShownBasket, type PektoBasketItem, usePektoBasket } from '@/features/ecommerce/basket';
import { PektoActionProductButton } from '@/features/ecommerce/storefront';
import {
  BasketPromotionLine,
  type ChangeMethod,
  HorizontalProductTile,
  mapPektoMissedPromotionToProductPromotion,
  PektoYeltoBasicProduct,
  ShopsProductActionSheet,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { getCompletion } from './completion';

type PektoMissedPromoProductTileProps = {
  productInBasket: PektoBasketItem;
  /** The sheet to change the amount is open. */
  isUpdatingProduct: boolean;
  onPressActionButton: () => void;
  onCloseActionSheet: () => void;
  onDeleteProductFromBasket: () => void;
  onUpdateItemInBasket: (
    quantity: number,
    orderUnit: OrderUnit,
    tracking: { cartMethod: ChangeMethod | 'click: button' },
  ) => void;
};

/** A product that is a little short of an offer, with one button that makes up for it. */
export function PektoMissedPromoProductTile({
  productInBasket: line,
  isUpdatingProduct,
  onPressActionButton,
  onCloseActionSheet,
  onDeleteProductFromBasket,
  onUpdateItemInBasket,
}: PektoMissedPromoProductTileProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const product = PektoYeltoBasicProduct.fromBasket(line);
  const { basketItems } = usePektoBasket();
  const counted = answerOf(getShownBasket()) as GetPektoBasketQuery | undefined;
  const completion = getCompletion(line, basketItems, counted?.pektoBasket?.items ?? basketItems);
  const [missedPromotion] = line.missedPromotions ?? [];
  return (
    <HorizontalProductTile
      productName={product.name}
      imageUrl={product.imageUrl}
      price={product.price}
      promotions={
        missedPromotion ? [mapPektoMissedPromotionToProductPromotion(missedPromotion)] : undefined
      }
      hasQuantityPickerOpen={isUpdatingProduct}
      renderSubheaderComponent={
        <BasketPromotionLine product={line} containerStyle={styles.offer} />
      }
      renderButtonComponent={
        completion ? (
          <Button.Tertiary
            title={`+ ${formatQuantityAmount(completion.missing)} ${t(`Global.OrderUnits.${completion.orderUnit}`, { count: completion.missing, packSize: product.packSize })}`}
            testID={makeTestID('completePromotionButton')}
            titleStyle={styles.title}
            buttonStyle={styles.complete}
            onPress={() =>
              onUpdateItemInBasket(completion.quantity, completion.orderUnit, {
                cartMethod: 'click: button',
              })
            }
          />
        ) : (
          <PektoActionProductButton
            onPress={onPressActionButton}
            packSize={product.packSize}
            productInBasketQuantity={line.quantity}
            productInBasketUnit={line.orderUnit}
          />
        )
      }
      renderActionsheetComponent={
        isUpdatingProduct && (
          <ShopsProductActionSheet
            orderUnits={product.orderUnits}
            packSize={product.packSize}
            canChooseUnits={(product.orderUnits?.length ?? 0) > 1}
            initialQuantity={line.quantity}
            initialOrderUnit={line.orderUnit}
            onUpdate={(quantity, orderUnit, cartMethod) =>
              onUpdateItemInBasket(quantity, orderUnit, { cartMethod })
            }
            onDelete={onDeleteProductFromBasket}
            onClose={onCloseActionSheet}
          />
        )
      }
      style={styles.tile}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics, spacing }) => ({
  tile: { paddingHorizontal: spacing.m },
  offer: { marginBottom: spacing.s },
  complete: {
    height: metrics.gridSize * 5,
    minWidth: metrics.gridSize * 6,
    backgroundColor: colors.colorPromo500,
  },
  title: { color: colors.white },
}));
