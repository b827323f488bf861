import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { PektoAlternativesList, PektoProductList } from '@/features/ecommerce/storefront';
import { usePektoBasketActions } from '@/features/ecommerce/toBasket';
import type { YeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { findLine, getShownBasket } from '../../changes/basketAtServer';
import { usePektoBasket } from '../../data/usePektoBasket';
import { usePektoProductAlternatives } from './usePektoProductAlternatives';

const HEADER = { divider: false };

/** What the shop has in place of a product. Who comes from the basket swaps; everybody else adds. */
export function PektoProductSwapScreen() {
  const { t } = useTranslation();
  const { product, productInBasket } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_PRODUCT_SWAP_SCREEN'>>().params;
  const alternatives = usePektoProductAlternatives({
    productId: product.id,
    catalogId: product.catalogId,
  });
  useNavTitle(`${t('pekto:ProductAlternatives.FeatureTitle')} ${product.name ?? ''}`);
  useNavHeader(HEADER);

  return productInBasket ? (
    <SwapList productId={product.id} {...alternatives} />
  ) : (
    <PektoProductList
      {...alternatives}
      trackedProductList="swap screen"
      emptyState={{
        title: t('pekto:ProductAlternatives.EmptyState.Title'),
        body: t('pekto:ProductAlternatives.EmptyState.Body'),
      }}
    />
  );
}

type SwapListProps = ReturnType<typeof usePektoProductAlternatives> & {
  /** What is to go. */
  productId: string;
};

function SwapList({ productId, products, isLoading, isError, refetch }: SwapListProps) {
  const leaveScreen = useLeaveScreen();
  const { basketItems } = usePektoBasket();
  const chosen = useMemo(
    () => Object.fromEntries(basketItems.map((line) => [line.productId, line])),
    [basketItems],
  );
  const [swappingId, setSwappingId] = useState<string>();
  const { handleSwapItemFromBasket } = usePektoBasketActions({
    shouldUpdateBasketPrice: true,
    onErrorAddToBasket: () => setSwappingId(undefined),
  });
  const isSwapping = useRef(false);
  const swap = async (productItem: YeltoBasicProduct) => {
    const productInBasket = findLine(getShownBasket(), productId);
    if (!productInBasket || isSwapping.current) return;
    isSwapping.current = true;
    setSwappingId(productItem.id);
    try {
      await handleSwapItemFromBasket({ productInBasket, productItem });
      leaveScreen();
    } catch {
      // The customer has been told, and can choose another one.
    } finally {
      isSwapping.current = false;
      setSwappingId(undefined);
    }
  };
  return (
    <PektoAlternativesList
      products={products}
      chosen={chosen}
      swappingId={swappingId}
      onSwap={(product) => void swap(product)}
      isLoading={isLoading}
      isError={isError}
      onRetry={refetch}
    />
  );
}
