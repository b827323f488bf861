import { memo } from 'react';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import {
  BasketPromotionLine,
  HorizontalProductTile,
  VerticalProductTile,
  type YeltoBasicProduct,
} from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PektoActionProductButton } from './PektoActionProductButton';
import { PektoProductComment } from './PektoProductComment';

type PektoReadOnlyProductTileProps = {
  product: Pick<YeltoBasicProduct, 'id' | 'name' | 'imageUrl' | 'packSize' | 'price' | 'comment'>;
  productInBasket?: PektoBasketItem | null;
  direction?: 'horizontal' | 'vertical';
  showPriceInfo?: boolean;
  showComment?: boolean;
  /** Says that a promotion is over. */
  expiredPromoLine?: string;
};

/** A product that was ordered, or that a basket can't keep. */
export const PektoReadOnlyProductTile = memo(function PektoReadOnlyProductTile({
  product,
  productInBasket,
  direction = 'horizontal',
  showPriceInfo = false,
  showComment = false,
  expiredPromoLine,
}: PektoReadOnlyProductTileProps) {
  const { styles } = useThemedStyles(themedStyles);
  const tile = {
    productName: product.name,
    imageUrl: product.imageUrl,
    price: product.price,
    showPrice: showPriceInfo,
    renderButtonComponent: (
      <PektoActionProductButton
        disabled
        onPress={doNothing}
        packSize={product.packSize}
        productInBasketQuantity={productInBasket?.quantity}
        productInBasketUnit={productInBasket?.orderUnit}
      />
    ),
  };
  if (direction === 'vertical') return <VerticalProductTile {...tile} />;
  return (
    <HorizontalProductTile
      {...tile}
      onPressDisabled
      renderSubheaderComponent={
        expiredPromoLine && (
          <BasketPromotionLine
            expiredPromoLine={expiredPromoLine}
            containerStyle={styles.expired}
          />
        )
      }
      renderSubFooterComponent={
        showComment &&
        product.comment &&
        productInBasket && (
          <PektoProductComment
            variant="basket"
            isCommentEditable={false}
            productId={product.id}
            childProductId={productInBasket.childProductId}
            productInBasket={productInBasket}
          />
        )
      }
      style={styles.row}
    />
  );
});

const doNothing = () => {};

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingHorizontal: spacing.m },
  expired: { marginBottom: spacing.s },
}));
