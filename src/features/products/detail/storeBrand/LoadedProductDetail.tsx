import { isPhone } from '@/app/device/windowSize';
import type { BrandListSubType, ListableProduct } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import type { StoreProductRecord } from '../../domain/storeProduct';
import type { YeltoBasicProduct, YeltoProduct } from '../../domain/product';
import { DetailFailure } from '../DetailFailure';
import { ProductDetail } from '../ProductDetail';
import { ProductDetailContentLoader } from '../ProductDetailContentLoader';
import { useProductPricesValidity } from '../useProductPricesValidity';
import { LoadedProductDetailContent } from './LoadedProductDetailContent';
import { useProductBadges } from './useProductBadges';
import { useProductPressActions } from './useProductPressActions';

export type LoadedProductDetailProps = {
  /** As the screen before knew it: it shows until the rest has come. */
  basicProduct: YeltoBasicProduct;
  product?: YeltoProduct;
  productDetail?: (StoreProductRecord & ListableProduct) | null;
  listId?: string;
  listSubType: BrandListSubType;
  showCombinablePromoButton: boolean;
  isLoading: boolean;
  isError: boolean;
  onRetry: () => void;
  dataUpdatedAt: number;
};

/** The page of a product in the stores of one brand. */
export function LoadedProductDetail({
  basicProduct,
  product,
  productDetail,
  isLoading,
  isError,
  onRetry,
  dataUpdatedAt,
  ...content
}: LoadedProductDetailProps) {
  // The server has answered: a scanned or saved product may be one that this brand doesn't sell.
  const isSold = productDetail !== null;
  const { badges, failure } = useProductBadges({
    product: isSold ? product : { isAvailable: false },
  });
  const { t } = useTranslation();
  const { arePricesOutdated } = useProductPricesValidity({ dataUpdatedAt });
  const { handlePressProductImage, ...pressActions } = useProductPressActions({
    basicProduct,
    product,
    productDetail,
  });
  const isLoaded = productDetail && product;
  return (
    <ProductDetail
      product={product ?? basicProduct}
      badges={badges}
      showPrice={isSold && !arePricesOutdated}
      onPressProductImage={handlePressProductImage}
    >
      {failure && (
        <DetailFailure
          isError
          text={t('errors:Profile.ManageProfile.FoodPreferences.LoadFailed')}
          onRetry={failure.retry}
        />
      )}
      {isLoading && isPhone && <ProductDetailContentLoader />}
      {!isLoading && isLoaded && (
        <LoadedProductDetailContent
          // The next product may come onto the same page.
          key={product.id}
          {...content}
          {...pressActions}
          product={product}
          productDetail={productDetail}
          showPromotions={!arePricesOutdated}
        />
      )}
      {!isLoading && !isLoaded && <DetailFailure isError={isError} onRetry={onRetry} />}
    </ProductDetail>
  );
}
