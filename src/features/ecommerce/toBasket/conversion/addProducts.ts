import type { GetPektoBasketQuery } from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import {
  getPektoBasketDocument,
  pektoAddProductsToBasketDocument,
} from '@/features/ecommerce/basket';
import type { AddedProducts, ConvertedProduct } from './conversion';

type Addition = {
  catalogId: string;
  products: readonly ConvertedProduct[];
  /** The basket without them. */
  before: GetPektoBasketQuery;
};

/** Many products in one request. The answer tells which of them the basket took. */
export const addProducts = defineSave<Addition, AddedProducts>({
  name: 'pektoAddProductsToBasket',
  isPatient: true,
  async send({ catalogId, products }, { request }) {
    const { pektoAddProductsToBasket: answer } = await request(pektoAddProductsToBasketDocument, {
      catalogId,
      products: products.map(({ product, orderUnit, quantity }) => ({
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
  find: async ({ products, before }, { request }) =>
    findAdded(products, before, await request(getPektoBasketDocument, {})),
  // Whoever adds them waits for the new basket.
  outdates: () => [],
});

/** After a lost answer the basket tells what it took: else the customer would add everything twice. */
function findAdded(
  products: readonly ConvertedProduct[],
  before: GetPektoBasketQuery,
  after: GetPektoBasketQuery,
): AddedProducts | undefined {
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
