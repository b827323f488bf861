import { useQueryClient } from '@tanstack/react-query';
import { useRequest } from '@/app/cache/useRequest';
import { useStore } from '@/app/store/useStore';
import {
  getPektoBasketDocument,
  getShownBasket,
  getShownContext,
  refetchBasket,
  reportBasketChange,
} from '@/features/ecommerce/basket';
import { addProducts } from './addProducts';
import { chooseCatalogue } from './catalogue';
import type { AddedProducts, ConversionRequest, ConvertedProduct } from './conversion';

/** Puts products into the basket, and ends when it shows them. */
export function useAddProducts() {
  const client = useQueryClient();
  const readBasket = useRequest(getPektoBasketDocument);

  return async ({
    productList,
    shopName,
    trackingList,
  }: ConversionRequest): Promise<AddedProducts> => {
    // What is shown can be older than what another phone has put in, which isn't what these brought.
    const before = await readBasket({});
    try {
      const added = await addProducts({
        catalogId: chooseCatalogue(getShownContext(), shopName) ?? '',
        products: productList,
        before,
      });
      if (added.processedProducts.length > 0) {
        useStore.getState().setBasketHasContent(true);
        track(productList, added, trackingList);
      }
      return added;
    } finally {
      // What comes next shows the basket, with its products and its prices.
      await refetchBasket(client);
    }
  };
}

function track(
  productList: readonly ConvertedProduct[],
  { processedProducts }: AddedProducts,
  trackingList: string,
) {
  const byId = new Map(productList.map((entry) => [entry.product.id, entry]));
  reportBasketChange({
    direction: 'addition',
    tracking: { cartMethod: 'click: complete list', productList: trackingList },
    trackedProducts: processedProducts.flatMap(({ productId }) => byId.get(productId) ?? []),
    orderId: getShownBasket()?.pektoBasket?.orderId,
  });
}
