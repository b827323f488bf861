import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PektoShopSelection } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useStickyHeader } from '@/ui/headers/stickyHeaderState';
import { PektoProductList, type PektoProductListProps } from '../lists/PektoProductList';

type PromotionProductListProps = Pick<
  PektoProductListProps,
  | 'products'
  | 'total'
  | 'isLoading'
  | 'isError'
  | 'refetch'
  | 'fetchNextPage'
  | 'isFetchingNextPage'
  | 'shouldUpdateBasketPrice'
> & {
  promotionId: string;
  /** A `StickyHeader` that says how far the customer is. There is none to a promotion that is over. */
  header: ReactNode;
};

/** All products that count towards a promotion, below its header. It needs a `StickyHeaderProvider`. */
export function PromotionProductList({
  promotionId,
  header,
  isLoading,
  ...list
}: PromotionProductListProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { headerHeight, scrollHandler } = useStickyHeader();
  return (
    <PektoShopSelection>
      <View style={styles.screen}>
        <PektoProductList
          {...list}
          isLoading={isLoading || (Boolean(header) && headerHeight === 0 && !list.isError)}
          arePromotionsClickable={false}
          hideAmountPickerPromotions
          trackedProductList="combined promotions"
          activePromotionId={promotionId}
          emptyState={{
            icon: 'FunctionalDiscount',
            title: t('pekto:Promotions.Combine.EmptyState.Title'),
            body: t('pekto:Promotions.Combine.EmptyState.Body'),
          }}
          onScroll={scrollHandler}
          contentContainerStyle={{ paddingTop: headerHeight }}
        />
        {!list.isError && header}
      </View>
    </PektoShopSelection>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
