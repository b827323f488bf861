import { useState } from 'react';
import { View } from 'react-native';
import { OrderUnit, Unit } from '@/api/schema/enums';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { useOnceReady } from '@/app/helpers/useOnceReady';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import {
  type BrandListSubType,
  useCountedItems,
  useShoppingListItem,
  useShoppingListItemsActions,
  type ListableProduct,
} from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useKeptFocus } from '@/ui/accessibility/useKeptFocus';
import { Button } from '@/ui/buttons/Button';
import { FailureState } from '@/ui/states/FailureState';
import type { ChangeMethod } from '../../components/pickers/changeMethod';
import { ShopsAmountQuantityPicker } from '../../components/pickers/ShopsAmountQuantityPicker';
import { Promotions, type PromotionsProps } from '../../components/promotions/Promotions';
import {
  getDefaultUnit,
  getPromotionUnit,
  mapOrderUnitToUnit,
  mapUnitToOrderUnit,
} from '../../domain/orderUnits';
import type { YeltoProduct } from '../../domain/product';
import { generatePromotionLines } from '../../domain/promotionLines';
import { DETAIL_TRACKING } from '../detailTracking';

export type PromotionAndActionsProps = Pick<
  PromotionsProps,
  'onPressCombinablePromo' | 'showCombinablePromoButton'
> & {
  basicProduct: YeltoProduct;
  /** The same product as the server sent it: the list keeps that. */
  product: ListableProduct;
  showPromotions?: boolean;
  listId?: string;
  listSubType: BrandListSubType;
};

/** What a product costs less from how many on, and how many of it are on the list of its brand. */
export function PromotionAndActions({
  basicProduct,
  product,
  showPromotions = true,
  listId,
  listSubType,
  ...combinable
}: PromotionAndActionsProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  const block = useKeptFocus();
  const { technicalArticleNumber } = product;
  const list = { listId, listSubType };
  const line = useShoppingListItem({ ...list, technicalArticleNumber });
  const item = line.is === 'some' ? line.value : undefined;
  const hasFailed = line.is === 'failed' && !line.isPaused;
  // Until then nobody knows whether it is on the list already. Offline a list that was never seen takes it too.
  const isListKnown = Boolean(listId) && line.is !== 'unknown' && !hasFailed;
  const { createListItem, updateListItem, deleteListItem, uncheckListItem } =
    useShoppingListItemsActions(list);
  const canChooseUnits = product.orderUnit === Unit.PieceOrKilogram;
  // Only the list knows how much is on it: whatever changes it, here or elsewhere, shows.
  const listed = item && !item.completedAt ? item.product : undefined;
  const [isChoosingUnit, setIsChoosingUnit] = useState(false);
  if (isChoosingUnit && listed) setIsChoosingUnit(false);

  const orderUnits = basicProduct.orderUnits ?? [];
  const promotions = generatePromotionLines(basicProduct);
  const lines = useCountedItems(listSubType);

  const [setAmount] = useOnceReady(
    isListKnown,
    (quantity: number, orderUnit: OrderUnit, list_method: ChangeMethod) => {
      const amount = { quantity, unit: mapOrderUnitToUnit(orderUnit) };
      if (item) {
        updateListItem({
          variables: { item: { ...item, completedAt: null }, ...amount },
          tracking: { ...DETAIL_TRACKING, list_method },
        });
      } else {
        createListItem({ variables: { product, ...amount }, tracking: DETAIL_TRACKING });
      }
    },
  );

  const [add, isWaiting] = useOnceReady(isListKnown, () => {
    if (item) {
      // Not ticked off, it is what the customer wanted all along.
      uncheckListItem({ variables: { item, isSwipeAction: false }, tracking: DETAIL_TRACKING });
    } else if (canChooseUnits) {
      setIsChoosingUnit(true);
    } else {
      const unit = getDefaultUnit(product.orderUnit, product.price?.unit);
      createListItem({ variables: { product, quantity: 1, unit }, tracking: DETAIL_TRACKING });
    }
  });

  return (
    <View ref={block} style={styles.block}>
      {isNonEmptyArray(promotions) && isInternetReachable && showPromotions && (
        <Promotions
          {...combinable}
          promotions={promotions}
          product={basicProduct}
          lines={lines}
          quantity={listed?.quantity}
          orderUnit={mapUnitToOrderUnit(item?.product?.unitCode) ?? getPromotionUnit(orderUnits)}
          handlePromotionButtonPressed={(quantity, orderUnit) =>
            setAmount(quantity, orderUnit, 'click: promotion button')
          }
        />
      )}
      <FeatureFlag flag="lists">
        {listed || isChoosingUnit ? (
          <View style={styles.actions}>
            <ShopsAmountQuantityPicker
              orderUnits={orderUnits}
              canChooseUnits={canChooseUnits}
              currentOrderUnit={mapUnitToOrderUnit(listed?.unitCode)}
              currentQuantity={listed?.quantity}
              pickerSize="medium"
              onUpdate={setAmount}
              onChangeOrderUnit={(state) => {
                if (state === 'cancelled') setIsChoosingUnit(false);
              }}
              onDelete={() =>
                deleteListItem({
                  variables: { item, isSwipeAction: false },
                  tracking: DETAIL_TRACKING,
                })
              }
            />
          </View>
        ) : hasFailed ? (
          <FailureState isPage={false} onRetry={line.retry} contentStyle={styles.failure} />
        ) : (
          product.isAvailable !== false && (
            <Button.Primary
              title={t('dkm:Stores.Assortment.Products.AddToList.ButtonPrimary')}
              testID={makeTestID('addToListButton')}
              loading={isWaiting || line.is === 'unknown'}
              onPress={add}
              containerStyle={styles.add}
            />
          )
        )}
      </FeatureFlag>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  block: {
    marginBottom: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: colors.colorNeutral000,
  },
  actions: { padding: spacing.m },
  failure: { paddingVertical: spacing.m, backgroundColor: colors.colorNeutral000 },
  add: { marginVertical: spacing.m + spacing.xs, marginHorizontal: spacing.m },
}));
