import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import type { PektoProductDetailsFragment } from '@/api/schema';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { isValidString } from '@/app/text/isString';
import { usePektoBasketLine } from '@/features/ecommerce/basket';
import { useFavoriteNavButton } from '@/features/favorites';
import {
  ProductAlcoholBanner,
  ProductDescription,
  ProductDisclaimer,
  ProductEcoNutriScore,
  ProductInformation,
  type YeltoProduct,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PektoProductComment } from '../tiles/PektoProductComment';
import { PektoPromotionsAndActions } from './PektoPromotionsAndActions';
import { useTrackProductView } from './useTrackProductView';

type LoadedProductDetailProps = {
  product: YeltoProduct;
  record: Pick<PektoProductDetailsFragment, 'childProductId' | 'isCommentingAllowed'>;
};

export function LoadedProductDetail({ product, record }: LoadedProductDetailProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const line = usePektoBasketLine(product.id);
  const productInBasket = line.is === 'some' ? line.value : null;
  useTrackProductView(product, productInBasket);
  useFavoriteNavButton({
    product: useMemo(() => ({ ...product, longName: product.name }), [product]),
  });
  const openPage = (url: string | null | undefined, title: string) => {
    if (isValidString(url)) navigation.navigate('WEBVIEW_SCREEN', { url, title });
  };
  return (
    <>
      <FeatureFlag flag="lists">
        <View style={styles.actions}>
          <PektoPromotionsAndActions product={product} line={line} />
          {record.isCommentingAllowed && (
            <PektoProductComment
              variant="detail"
              productId={product.id}
              childProductId={record.childProductId}
              productInBasket={productInBasket}
            />
          )}
        </View>
      </FeatureFlag>
      <ProductEcoNutriScore
        product={product}
        onPressEcoScore={() => openPage(product.ecoScoreUrl, t('ProductDetail.EcoScore.Title'))}
        onPressNutriScore={() =>
          openPage(product.nutriScoreUrl, t('ProductDetail.NutriScore.Title'))
        }
      />
      <ProductDescription
        description={product.information}
        containerStyle={!product.isAlcoholDrink && styles.apart}
      />
      {product.isAlcoholDrink && <ProductAlcoholBanner containerStyle={styles.apart} />}
      {isValidString(product.ficUrl) && (
        <ProductInformation
          onPressMoreInfo={() => openPage(product.ficUrl, t('ProductDetail.MoreInfo.Title'))}
        />
      )}
      <ProductDisclaimer />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  actions: {
    marginBottom: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: colors.colorNeutral000,
  },
  apart: { marginBottom: spacing.m },
}));
