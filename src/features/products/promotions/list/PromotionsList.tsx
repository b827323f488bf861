/*
 * Renders one recycled list with two kinds of rows, promotions and single products. The check
 * isPromotion decides the component, the key and the recycling type of a row, and these three must
 * agree. A tap opens the detail screen of the promotion or of the product. The rows, paging,
 * refreshing and footer come from the caller through the props.
 */
import { useNavigation } from '@react-navigation/native';
import type { ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback } from 'react';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { DKMProductsListItem, useDkmListId, type ListableProduct } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import {
  KeyboardAwareFlashList,
  type KeyboardAwareFlashListProps,
} from '@/ui/keyboard/KeyboardAwareFlashList';
import { DkmTransversalYeltoBasicProduct } from '../../domain/dkmProduct';
import {
  isPromotion,
  type AggregatedPromotion,
  type PromotedProduct,
} from '../aggregatedPromotion';
import { DKMAggregatedPromotionListItem } from './DKMAggregatedPromotionListItem';

type Item = AggregatedPromotion | PromotedProduct;

/** Promotions over several products, and between them products with a promotion of their own. */
export function PromotionsList(
  props: Omit<KeyboardAwareFlashListProps<Item>, 'renderItem' | 'keyExtractor' | 'getItemType'>,
) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { data: listId } = useDkmListId();

  // Only the id travels along, whereas a product is converted and passed as a whole.
  const openPromotion = useCallback(
    (promotionId: string) =>
      navigation.navigate('DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', { promotionId }),
    [navigation],
  );
  const openProduct = useCallback(
    ({ product }: { product: ListableProduct }) =>
      navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
        product: DkmTransversalYeltoBasicProduct.fromProductItem(product),
        showCombinablePromoButton: false,
        trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', product.name),
      }),
    [navigation],
  );
  const renderRow = ({ item, index }: ListRenderItemInfo<Item>) => {
    if (isPromotion(item))
      return <DKMAggregatedPromotionListItem promotion={item} onPress={openPromotion} />;
    // Product rows can't be drawn without a list id. Until there is one they stay empty, while
    // promotions already show.
    if (!listId) return null;
    // Only an explicit false counts as missing; a product whose availability is undefined is shown
    // as available.
    const isMissing = item.isAvailable === false;
    return (
      <DKMProductsListItem
        listId={listId}
        product={item}
        index={index}
        onItemPress={openProduct}
        tracking={TRACKING}
        isPromotionClickable={false}
        showCombineText={false}
        isAvailableProduct={!isMissing}
        badge={isMissing ? { text: t('ProductDetail.Badge.NotAvailable') } : undefined}
      />
    );
  };
  // The props are spread first, so the three functions below can't be overridden. The item type
  // keeps a promotion's cell from being reused for a product. Row 3 fades in after 30 ms; row 0
  // and those from 10 on appear at once.
  return (
    <KeyboardAwareFlashList
      {...props}
      renderItem={(row) => (
        <Animated.View entering={getArrival(row.index)}>{renderRow(row)}</Animated.View>
      )}
      keyExtractor={(item) => (isPromotion(item) ? item.promotionId : item.technicalArticleNumber)}
      getItemType={(item) => (isPromotion(item) ? 'promotion' : 'product')}
    />
  );
}

/** The first rows come one after the other. Further down that would leave customers waiting as they scroll. */
const getArrival = (index: number) =>
  index > 0 && index < 10 ? FadeInDown.delay(10 * index) : undefined;

/**
 * Outside the component, so that each render passes the same object.
 */
const TRACKING = { list: 'promotions' };
