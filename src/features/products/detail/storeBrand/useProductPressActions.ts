/*
 * Builds the press handlers of a product page from what is loaded so far. The basic product is
 * there from the start; the handlers that need more do nothing until it arrives.
 */
import { useNavigation } from '@react-navigation/native';
import { isValidString } from '@/app/text/isString';
import { translate } from '@/i18n/engine';
import type { YeltoBasicProduct, YeltoProduct } from '../../domain/product';

type Shown = {
  basicProduct: Pick<YeltoBasicProduct, 'imageUrl' | 'name'>;
  product?: YeltoProduct;
  productDetail?: { nutriScoreUrl?: string | null; ficUrl?: string | null } | null;
};
export type ProductPressActions = ReturnType<typeof useProductPressActions>;

/** Where the parts of a product's page lead. What has no address leads nowhere. */
export function useProductPressActions({ basicProduct, product, productDetail }: Shown) {
  const navigation = useNavigation();
  // Both web pages pass through here, so a missing address is checked in one place.
  const openPage = (url: string | null | undefined, title: string) => {
    if (isValidString(url)) navigation.navigate('WEBVIEW_SCREEN', { url, title });
  };
  return {
    handlePressEcoScore() {
      // The basic product isn't enough for this screen, so a press before the full one is loaded
      // is ignored.
      if (product) navigation.navigate('ECO_SCORE_DETAIL_SCREEN', { product });
    },
    handlePressNutriScore: () =>
      openPage(productDetail?.nutriScoreUrl, translate('ProductDetail.NutriScore.Title')),
    handlePressMoreInfo: () =>
      openPage(productDetail?.ficUrl, translate('ProductDetail.MoreInfo.Title')),
    handlePressCombinablePromo: (promotionId: string) =>
      navigation.navigate('DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', { promotionId }),
    handlePressProductImage() {
      // `||` also skips an empty address in favour of the basic one, whereas `??` below keeps an
      // empty name.
      const imageUrl = product?.imageUrl || basicProduct.imageUrl;
      if (!isValidString(imageUrl)) return;
      const title = product?.name ?? basicProduct.name ?? '';
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PRODUCT_IMAGE_SCREEN',
        params: { imageUrl, title },
      });
    },
  };
}
