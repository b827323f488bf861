/*
 * Fills the product page once the details are loaded: list actions, scores, description, then
 * lifestyle and allergens. The record goes as it is to the parts that deal with lists and
 * favorites, while the scores and the description read a product mapped from it. Two hooks act
 * beside the layout, one for the favorite button in the navigation bar and one for adding on
 * arrival.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { isValidString } from '@/app/text/isString';
import { useFavoriteNavButton } from '@/features/favorites';
import type { ListableProduct } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import type { StoreProductRecord } from '../../domain/storeProduct';
import { TransversalYeltoProduct } from '../../domain/transversalProduct';
import { ProductDescription } from '../sections/ProductDescription';
import { ProductEcoNutriScore } from '../sections/ProductEcoNutriScore';
import { ProductLifestyleAndAllergen } from '../sections/ProductLifestyleAndAllergen';
import { useAddOnArrival } from '../useAddOnArrival';
import { TransversalProductDetailActions } from './TransversalProductDetailActions';

type TransversalProductDetailContentProps = {
  /**
   * Has to satisfy both types, as the mapping reads it as a store record and the list actions take
   * it as a listable product.
   */
  productDetail: StoreProductRecord & ListableProduct;
  listId?: string;
};

export function TransversalProductDetailContent({
  productDetail,
  listId,
}: TransversalProductDetailContentProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // Memoized so that the sections get the same object until productDetail changes. The assertion
  // makes it a precondition that the mapping yields a product, since everything below reads it
  // without a check.
  const product = useMemo(
    () => TransversalYeltoProduct.fromProductDetail(productDetail)!,
    [productDetail],
  );
  useFavoriteNavButton({ product: productDetail });
  // Takes the listId of the route, not a list that is chosen later in the actions, because that
  // choice lives in their own state.
  useAddOnArrival({ product: productDetail, listId, listSubType: ListSubType.Transversal });

  // A product without a valid link leaves the press without effect. The eco-score needs no such
  // check, as its screen gets the product and not a link.
  const explainNutriScore = () => {
    const { nutriScoreUrl: url } = product;
    if (isValidString(url))
      navigation.navigate('WEBVIEW_SCREEN', { url, title: t('ProductDetail.NutriScore.Title') });
  };
  return (
    <>
      <TransversalProductDetailActions product={productDetail} listId={listId} />
      <ProductEcoNutriScore
        product={product}
        onPressEcoScore={() => navigation.navigate('ECO_SCORE_DETAIL_SCREEN', { product })}
        onPressNutriScore={explainNutriScore}
      />
      <ProductDescription
        ageRestrictionAttributes={product.ageRestrictionAttributes}
        description={product.information}
        containerStyle={styles.apart}
      />
      <ProductLifestyleAndAllergen
        lifestyle={productDetail.lifestyle}
        allergenAttributes={productDetail.allergenAttributes}
        isFood={productDetail.isFood}
        isPreferred={productDetail.isPreferred}
      />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  apart: { marginBottom: spacing.m },
}));
