import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { isValidString } from '@/app/text/isString';
import {
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextHasPreviouslyBoughtProduct,
} from '@/features/ecommerce/basket';
import { PektoOnboardedGuard } from '@/features/ecommerce/orders';
import {
  DetailFailure,
  PektoYeltoProduct,
  ProductDetail,
  ProductDetailContentLoader,
} from '@/features/products';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useProductBadges } from '../badges/useProductBadges';
import { usePromotionsAtHandover } from '../promotions/usePromotionsAtHandover';
import { LoadedProductDetail } from './LoadedProductDetail';
import { useProductDetailFromRouteParams } from './useProductDetailFromRouteParams';

/** For customers who have chosen where to get their groceries. Other shops' stacks open it too. */
export const GuardedPektoProductDetailScreen = () => (
  <ThemeProvider theme="pekto">
    <PektoOnboardedGuard>
      <PektoProductDetailScreen />
    </PektoOnboardedGuard>
  </ThemeProvider>
);

function PektoProductDetailScreen() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { basicProduct, productDetail, isLoading } = useProductDetailFromRouteParams();
  const product = useMemo(
    () => PektoYeltoProduct.fromProductDetail(productDetail),
    [productDetail],
  );
  const hasPreviouslyBought = usePektoBasketContextHasPreviouslyBoughtProduct();
  const badges = useProductBadges({
    promotions: usePromotionsAtHandover(product?.promotions),
    hasPreviouslyBoughtProduct: product && hasPreviouslyBought(product.id),
    showAsAvailable: product?.isAvailable,
    withFreeProductBottomSheet: true,
    serviceType: usePektoBasketContextHandoverPoint()?.serviceType,
  });

  // Without a connection nobody can say that a product doesn't exist.
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  const isNotFound = !productDetail && !isLoading && !isOffline;
  useEffect(() => {
    if (isNotFound)
      showOutcome(() =>
        navigation.navigate('MODAL_NAVIGATOR', { screen: 'MODAL_PEKTO_PRODUCT_NOT_FOUND' }),
      );
  }, [isNotFound, navigation, showOutcome]);

  const openPicture = () => {
    const imageUrl = product?.imageUrl || basicProduct.imageUrl;
    if (!isValidString(imageUrl)) return;
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_PRODUCT_IMAGE_SCREEN',
      params: { imageUrl, title: product?.name ?? basicProduct.name ?? '' },
    });
  };
  return (
    <ProductDetail
      product={product ?? basicProduct}
      badges={badges}
      onPressProductImage={openPicture}
    >
      {isLoading && !product && <ProductDetailContentLoader />}
      {!product && <DetailFailure isError={false} onRetry={doNothing} />}
      {product && productDetail && <LoadedProductDetail product={product} record={productDetail} />}
    </ProductDetail>
  );
}

const doNothing = () => {};
