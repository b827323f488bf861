import { useMemo } from 'react';
import { OrderUnit } from '@/api/schema/enums';
import { isValidString } from '@/app/text/isString';
import { useFavoriteNavButton } from '@/features/favorites';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { mapUnitToOrderUnit } from '../../domain/orderUnits';
import type { YeltoProduct } from '../../domain/product';
import { mapProductPromotionsToTrackedPromotions } from '../../domain/trackedPromotions';
import { ProductAlcoholBanner } from '../sections/ProductAlcoholBanner';
import { ProductDescription } from '../sections/ProductDescription';
import { ProductDisclaimer } from '../sections/ProductDisclaimer';
import { ProductEcoNutriScore } from '../sections/ProductEcoNutriScore';
import { ProductInformation } from '../sections/ProductInformation';
import { ProductLifestyleAndAllergen } from '../sections/ProductLifestyleAndAllergen';
import { useAddOnArrival } from '../useAddOnArrival';
import type { LoadedProductDetailProps } from './LoadedProductDetail';
import { PromotionAndActions } from './PromotionAndActions';
import type { ProductPressActions } from './useProductPressActions';

type LoadedProductDetailContentProps = Pick<
  LoadedProductDetailProps,
  'listId' | 'listSubType' | 'showCombinablePromoButton'
> &
  Omit<ProductPressActions, 'handlePressProductImage'> & {
    product: YeltoProduct;
    productDetail: NonNullable<LoadedProductDetailProps['productDetail']>;
    showPromotions: boolean;
  };

export function LoadedProductDetailContent({
  product,
  productDetail,
  listId,
  listSubType,
  showPromotions,
  showCombinablePromoButton,
  handlePressCombinablePromo,
  handlePressEcoScore,
  handlePressNutriScore,
  handlePressMoreInfo,
}: LoadedProductDetailContentProps) {
  const { styles } = useThemedStyles(themedStyles);
  useFavoriteNavButton({
    product: useMemo(() => ({ ...product, longName: product.name }), [product]),
  });
  useAddOnArrival({ product: productDetail, listId, listSubType });
  useAnalyticsEvent({
    event_name: 'product view',
    products: [
      {
        id: product.id,
        type: 'real',
        name: product.name,
        brand: product.brand,
        owner: listSubType,
        ecoscore_value: product.ecoScoreLabel,
        nutriscore_value: product.nutriScoreLabel,
        discounts: mapProductPromotionsToTrackedPromotions(
          product,
          mapUnitToOrderUnit(productDetail.orderUnit) ?? OrderUnit.Piece,
        ),
      },
    ],
  });
  // The second brand's model doesn't say, but its customers have to be warned as well.
  const isAlcohol = productDetail.isAlcoholDrink === true;
  return (
    <>
      <PromotionAndActions
        basicProduct={product}
        product={productDetail}
        onPressCombinablePromo={handlePressCombinablePromo}
        showCombinablePromoButton={showCombinablePromoButton}
        showPromotions={showPromotions}
        listId={listId}
        listSubType={listSubType}
      />
      <ProductEcoNutriScore
        product={product}
        onPressEcoScore={handlePressEcoScore}
        onPressNutriScore={handlePressNutriScore}
      />
      <ProductDescription
        ageRestrictionAttributes={product.ageRestrictionAttributes}
        description={product.information}
        containerStyle={!isAlcohol && styles.apart}
      />
      {isAlcohol && <ProductAlcoholBanner />}
      <ProductLifestyleAndAllergen
        lifestyle={productDetail.lifestyle}
        allergenAttributes={productDetail.allergenAttributes}
        isFood={productDetail.isFood}
        isPreferred={productDetail.isPreferred}
      />
      {isValidString(productDetail.ficUrl) && (
        <ProductInformation onPressMoreInfo={handlePressMoreInfo} />
      )}
      <ProductDisclaimer />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  apart: { marginBottom: spacing.m },
}));
