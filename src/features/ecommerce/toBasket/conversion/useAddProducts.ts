import { useQueryClient } from '@tanstack/react-query';
import type { GetPektoBasketQuery } from '@/api/schema';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { useStore } from '@/app/store/useStore';
import {
  getPektoBasketDocument,
  getShownBasket,
  getShownContext,
  pektoAddProductsToBasketDocument,
  refetchBasket,
  reportBasketChange,
} from '@/features/ecommerce/basket';
import { getCatalogIdBasedOnAvailableShops } from './catalogue';
import type { AddedProducts, ConversionRequest, ConvertedProduct } from './conversion';

/** Adds many products in one request, and tells which of them the basket took. */
export function useAddProducts() {
  const client = useQueryClient();
  const add = useRequest(pektoAddProductsToBasketDocument);
  const readBasket = useRequest(getPektoBasketDocument);

  return async ({ productList, trackingList }: ConversionRequest): Promise<AddedProducts> => {
    const before = getShownBasket();
    const adding = doOnce(
      async () => {
        const { pektoAddProductsToBasket: answer } = await add({
          catalogId: chooseCatalogue(),
          products: productList.map(({ product, orderUnit, quantity }) => ({
            productId: product.id,
            orderUnit,
            quantity,
          })),
        });
        return {
          processedProducts: answer?.products ?? [],
          unprocessedProducts: answer?.productsNotProcessed ?? [],
        };
      },
      async () => findAdded(productList, before, await readBasket({})),
    );
    try {
      const added = await adding;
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

function chooseCatalogue(): string {
  const { availableShops, terraviCatalogId, catalogId, dkmCatalogId, shopName } =
    getShownContext() ?? {};
  return (
    getCatalogIdBasedOnAvailableShops(
      availableShops,
      terraviCatalogId,
      catalogId,
      dkmCatalogId,
      shopName,
    ) ?? ''
  );
}

/** After a lost answer the basket tells what it took: else the customer would add everything twice. */
export function findAdded(
  products: readonly ConvertedProduct[],
  before: GetPektoBasketQuery | undefined,
  after: GetPektoBasketQuery,
): AddedProducts | undefined {
  if (!before?.pektoBasket) return undefined;
  const processedProducts = products.flatMap(({ product: { id: productId } }) => {
    const line = findLine(after, productId);
    return line && line.quantity !== findLine(before, productId)?.quantity
      ? [{ productId, orderItemId: line.orderItemId }]
      : [];
  });
  if (processedProducts.length === 0) return undefined;
  const processedIds = processedProducts.map(({ productId }) => productId);
  return {
    processedProducts,
    unprocessedProducts: products.flatMap(({ product: { id: productId } }) =>
      processedIds.includes(productId) ? [] : [{ productId }],
    ),
  };
}

const findLine = ({ pektoBasket }: GetPektoBasketQuery, productId: string) =>
  pektoBasket?.items?.find((line) => line.productId === productId);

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
