/*
 * Shows one combined promotion with its tiers, dates and products. The route gives the promotion
 * id, the hook fetches the promotion with its products page by page, and the result is split
 * between the header and the list. The inner component uses the sticky header's state, which is
 * why the provider is wrapped around it in the outer one. Pressing a product opens its detail
 * screen and reports the click.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import { DKMProductsList, type ListableProduct } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { StickyHeaderProvider } from '@/ui/headers/StickyHeaderProvider';
import { useStickyHeader } from '@/ui/headers/stickyHeaderState';
import { FailureState } from '@/ui/states/FailureState';
import { useProductPricesValidity } from '../../detail/useProductPricesValidity';
import { DkmTransversalYeltoBasicProduct } from '../../domain/dkmProduct';
import { trackDKMProductClickEvent } from '../../domain/trackProductClick';
import { getPromotionSteps } from '../aggregatedPromotion';
import { useDKMAggregatedPromotion } from '../data/useDKMAggregatedPromotion';
import { PromotionsFrame } from '../PromotionsFrame';
import { usePromotionsNavHeader } from '../usePromotionsNavHeader';
import { DKMCombinePromotionsHeader } from './DKMCombinePromotionsHeader';

/** A promotion for which several products count together: how far the customer is, and all of them. */
export const DKMAggregatedPromotionDetailScreen = () => (
  <PromotionsFrame>
    <StickyHeaderProvider>
      <CombinedPromotion />
    </StickyHeaderProvider>
  </PromotionsFrame>
);

function CombinedPromotion() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { promotionId } =
    useRoute<RouteProp<RouteParameters, 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN'>>().params;
  const title = t('Product.Promotions.Combinable');
  // The memo hands over the same object until the title changes, for instance with the language.
  usePromotionsNavHeader(useMemo(() => ({ title }), [title]));

  // What remains in list, such as fetchNextPage and refetch, is spread onto the products list
  // below. A field added to the hook's result ends up there too, unless it is taken out here.
  const { promotion, isError, dataUpdatedAt, ...list } = useDKMAggregatedPromotion({ promotionId });
  // The age of the answer decides whether the list shows prices.
  const { arePricesOutdated } = useProductPricesValidity({ dataUpdatedAt });
  const { headerHeight, scrollHandler } = useStickyHeader();

  // The detail screen gets the app's own kind of product, made from the list's item; tracking gets
  // the item as it came.
  const openProduct = (product: ListableProduct) => {
    navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
      product: DkmTransversalYeltoBasicProduct.fromProductItem(product),
      showCombinablePromoButton: false,
      trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', product.name),
    });
    trackDKMProductClickEvent({ product, list: 'combined promotions' });
  };
  // A failure takes over the screen just when there is nothing to show. If page 2 fails, the
  // products of page 1 stay.
  if (isError && !promotion) return <FailureState onRetry={list.refetch} />;
  // Without a promotion and with loading over, the header is left out and the list gets no
  // products. While loading, the steps are an empty array.
  return (
    <View style={styles.screen}>
      {(promotion || list.isLoading) && (
        <DKMCombinePromotionsHeader
          isLoading={list.isLoading}
          steps={getPromotionSteps(promotion)}
          startDate={promotion?.activeStartDate}
          endDate={promotion?.activeEndDate}
        />
      )}
      <DKMProductsList
        {...list}
        data={promotion?.products ?? []}
        emptyState={{
          icon: 'FunctionalDiscount',
          title: t('dkm:Stores.ActionsForYou.EmptyState.HeroMessage'),
          body: t('dkm:Stores.ActionsForYou.EmptyState.BodyCopy'),
        }}
        tracking={TRACKING}
        isPromotionClickable={false}
        showPrices={!arePricesOutdated}
        onItemPressed={openProduct}
        onScroll={scrollHandler}
        contentContainerStyle={{ paddingTop: headerHeight }}
      />
    </View>
  );
}

/**
 * Kept outside the component, so the list gets the same object on each render.
 */
const TRACKING = { list: 'actions for you' };

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
