import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { PektoShopName } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { PektoBasketOrderLimitExceededMessage } from '@/features/ecommerce/basket';
import { ProductsListContentLoader, type YeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareSectionList } from '@/ui/keyboard/KeyboardAwareSectionList';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { FailureState } from '@/ui/states/FailureState';
import { useToast } from '@/ui/toasts/useToast';
import type { ConversionResult, OrderMethod } from '../conversion/conversion';
import { isOverOrderLimit, useConversionRefusals } from '../conversion/useConversionRefusals';
import { useItemsToBasketConversion } from '../conversion/useItemsToBasketConversion';
import { AddProductsFooter } from '../steps/AddProductsFooter';
import { ConvertedProductTile } from '../steps/ConvertedProductTile';
import { useScrollToRefusal } from '../steps/useScrollToRefusal';
import {
  type ConvertedPektoOrderProduct,
  groupPektoOrderItemBasket,
  isToReorder,
  NOT_FOUND,
  type OrderSection,
} from './orderProducts';
import { usePektoOrderProducts } from './usePektoOrderProducts';

type PektoReorderVerifyStepProps = {
  orderMethod: OrderMethod;
  orderId: string;
  /** Where it was ordered, if in one shop. */
  shopName: PektoShopName | undefined;
};

/** What of a past order can be had today, and how much of it is wanted. */
export function PektoReorderVerifyStep({
  orderMethod,
  orderId,
  shopName,
}: PektoReorderVerifyStepProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { swappedProduct, previousProductId } =
    useRoute<RouteProp<RouteParameters, 'MODAL_PEKTO_REORDER_SCREEN'>>().params;
  const order = usePektoOrderProducts(orderId, shopName);
  const { products, swapConvertedPektoItems } = order;
  const sections = useMemo(() => groupPektoOrderItemBasket(products), [products]);
  const [activeId, setActiveId] = useState<string>();
  const { orderLimitInfo, handleRefusal } = useConversionRefusals();
  const list = useScrollToRefusal<ConvertedPektoOrderProduct, OrderSection>(orderLimitInfo);
  const showResult = useShowResult();
  const { handleItemsToBasketConversion, isLoading } = useItemsToBasketConversion({
    onConversionSuccess: showResult,
    onConversionError: handleRefusal,
  });

  useEffect(() => {
    if (swappedProduct && previousProductId)
      swapConvertedPektoItems(previousProductId, swappedProduct);
  }, [previousProductId, swapConvertedPektoItems, swappedProduct]);

  const productList = products.filter(isToReorder);
  const findAlternatives = useLatestCallback((product: YeltoBasicProduct) =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_SHOPPING_LIST_TO_BASKET_NAVIGATOR',
      params: {
        screen: 'SHOPPING_LIST_TO_BASKET_ALTERNATIVES_SCREEN',
        params: {
          productName: product.name ?? '',
          productId: product.id,
          shopName,
          isReorder: true,
          chosen: Object.fromEntries(
            productList.map(({ product: chosen, orderUnit, quantity }) => [
              chosen.id,
              { orderUnit, quantity },
            ]),
          ),
        },
      },
    }),
  );

  if (order.isLoading) return <ProductsListContentLoader withHeader={false} numberOfProducts={6} />;
  // Every order has products.
  if (products.length === 0) return <FailureState onRetry={order.refetch} />;

  return (
    <View style={styles.page}>
      <KeyboardAwareSectionList
        ref={list}
        sections={sections}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={
          <PektoBasketOrderLimitExceededMessage message={orderLimitInfo?.message} />
        }
        renderSectionHeader={({ section: { type } }) =>
          type ? (
            <SectionHeader
              title={
                type === NOT_FOUND
                  ? t('Recipe.Detail.Tabs.Ingredients.AddToList.Steps.Verify.Sections.NotFound')
                  : type
              }
            />
          ) : null
        }
        renderItem={({ item }) => (
          <ConvertedProductTile
            id={item.id}
            product={item.product}
            orderUnit={item.orderUnit}
            quantity={item.quantity}
            onUpdate={order.updateConvertedPektoItem}
            isActive={activeId === item.id}
            setActiveId={setActiveId}
            isDisabled={isLoading}
            hasExceededOrderLimit={isOverOrderLimit(
              orderLimitInfo,
              item.product.technicalArticleNumber,
            )}
            onFindAlternatives={findAlternatives}
          />
        )}
      />
      <AddProductsFooter
        title={t('Recipe.Detail.Tabs.Ingredients.AddToList.Pekto.Verify.PrimaryButton', {
          count: productList.length,
        })}
        isDisabled={productList.length === 0}
        isLoading={isLoading}
        onPress={() =>
          handleItemsToBasketConversion({
            orderMethod,
            handoverWindow: null,
            productList,
            shopName,
            trackingList:
              orderMethod.method === 'amendable-order'
                ? 'reorder products order amend'
                : 'reorder products',
          })
        }
      />
    </View>
  );
}

/** To the order or the basket that the products are in now. */
function useShowResult() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const navigation = useNavigation();
  return ({ orderMethod, unprocessedProducts, failure }: ConversionResult) => {
    if (orderMethod.method === 'amendable-order')
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'PEKTO_ORDER_DETAIL_SCREEN',
        params: { orderId: orderMethod.orderId },
      });
    else
      navigation.navigate('SHOPS_NAVIGATOR', {
        screen: 'PEKTO_NAVIGATOR',
        initial: false,
        params: { screen: 'PEKTO_BASKET_SCREEN', initial: false },
      });
    if (unprocessedProducts.length > 0 && !failure)
      showToast({
        text: t('errors:Shops.Pekto.Basket.BulkAddToBasketFailed'),
        variant: 'error',
        tracking: { topic: 'some products were not ordered again' },
      });
  };
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
