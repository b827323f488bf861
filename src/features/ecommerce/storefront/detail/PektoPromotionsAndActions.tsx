import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import type { PektoCostActionPromoFragment } from '@/api/schema';
import type { Answer } from '@/app/cache/answer';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import {
  getPromotionUnit,
  Promotions,
  promotionsIncludingPrice2,
  ShopsAmountQuantityPicker,
  type YeltoProduct,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useKeptFocus } from '@/ui/accessibility/useKeptFocus';
import { Button } from '@/ui/buttons/Button';
import { FailureState } from '@/ui/states/FailureState';
import { PektoCostActionTypes } from '../costActions/costActionKinds';
import { useLinesBesideProduct } from '../promotions/useLinesBesideProduct';
import { useOpenPektoPromotion } from '../promotions/useOpenPektoPromotion';
import { usePromotionsAtHandover } from '../promotions/usePromotionsAtHandover';
import { PektoCostActionPressable } from './PektoCostActionPressable';
import { useProductInBasketActions } from './useProductInBasketActions';

type PektoPromotionsAndActionsProps = {
  product: YeltoProduct;
  /** Only the basket knows how much of it there is: whatever changes it, here or elsewhere, shows. */
  line: Answer<PektoBasketItem>;
};

/** What a product saves, and its way into the basket. */
export function PektoPromotionsAndActions({ product, line }: PektoPromotionsAndActionsProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const hasHomeDelivery = useFeatureFlag('pektoHomeDelivery');
  const basket = useProductInBasketActions(product);
  const productInBasket = line.is === 'some' ? line.value : null;
  const actions = useKeptFocus();
  const promotions = usePromotionsAtHandover(product.promotions);
  const openPromotion = useOpenPektoPromotion(promotions);
  const lines = useLinesBesideProduct({ id: product.id, promotions });
  const { price2, homeDeliveryCostPromotion, serviceCostPromotion } = product;
  // Each call gives the second price a new id.
  const promotionLines = useMemo(
    () => promotionsIncludingPrice2({ price2, promotions }),
    [price2, promotions],
  );

  if (!product.isAvailable) {
    return (
      <Button.Primary
        title={t('pekto:ProductTile.Actions.FindAlternative')}
        testID={makeTestID('findAlternativeButton')}
        onPress={() => navigation.navigate('PEKTO_PRODUCT_SWAP_SCREEN', { product })}
        containerStyle={styles.button}
      />
    );
  }

  const openCostAction = (
    { promotionId, version, shopName }: PektoCostActionPromoFragment,
    type: PektoCostActionTypes,
  ) => {
    if (version && shopName)
      navigation.navigate('PEKTO_COST_ACTION_SCREEN', { promotionId, version, shopName, type });
  };
  const canChooseUnits = (product.orderUnits?.length ?? 0) > 1;
  return (
    <>
      {hasHomeDelivery && homeDeliveryCostPromotion && (
        <PektoCostActionPressable
          iconSource="PektoDeliverycost"
          title={t('pekto:ProductDetail.PromotionsAndActions.HomeDeliveryCostAction')}
          onPress={() =>
            openCostAction(homeDeliveryCostPromotion, PektoCostActionTypes.HomeDeliveryCostAction)
          }
        />
      )}
      {serviceCostPromotion && (
        <PektoCostActionPressable
          iconSource="PektoServicecost"
          title={t('pekto:ProductDetail.PromotionsAndActions.ServiceCostAction')}
          onPress={() =>
            openCostAction(serviceCostPromotion, PektoCostActionTypes.ServiceCostAction)
          }
        />
      )}
      <View ref={actions}>
        {promotionLines.length > 0 && (
          <Promotions
            promotions={promotionLines}
            quantity={productInBasket?.quantity}
            orderUnit={productInBasket?.orderUnit ?? getPromotionUnit(product.orderUnits)}
            product={product}
            lines={lines}
            handlePromotionButtonPressed={(quantity, orderUnit) =>
              basket.setAmount(quantity, orderUnit, 'click: button')
            }
            onPressCombinablePromo={openPromotion}
          />
        )}
        <FeatureFlag flag="lists">
          {productInBasket || basket.isChoosingUnit ? (
            <View style={styles.picker}>
              <ShopsAmountQuantityPicker
                orderUnits={product.orderUnits ?? []}
                packSize={product.packSize}
                canChooseUnits={canChooseUnits}
                currentOrderUnit={productInBasket?.orderUnit}
                currentQuantity={productInBasket?.quantity}
                pickerSize="medium"
                onUpdate={basket.setAmount}
                onChangeOrderUnit={(state) => {
                  if (state === 'cancelled') basket.closeUnitChoice();
                }}
                onDelete={basket.remove}
              />
            </View>
          ) : line.is === 'failed' && !line.isPaused ? (
            <FailureState isPage={false} onRetry={line.retry} />
          ) : (
            <Button.Primary
              title={t('pekto:ProductDetail.PromotionsAndActions.AddToBasket')}
              loading={line.is === 'unknown'}
              testID={makeTestID('addToBasketButton')}
              onPress={basket.add}
              containerStyle={styles.button}
            />
          )}
        </FeatureFlag>
      </View>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  picker: { padding: spacing.m },
  button: { margin: spacing.m },
}));
