import type { YeltoBasicProduct } from '@/features/products';

/** Lists move on while they are read: what comes twice keeps its first place and its latest data. */
export const withoutRepeats = (products: readonly YeltoBasicProduct[]) => [
  ...new Map(products.map((product) => [product.id, product])).values(),
];
