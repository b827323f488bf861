import type { YeltoBasicProduct } from '@/features/products';

export type CategorySection = { categoryName: string; data: YeltoBasicProduct[] };

/** In the order in which the categories first occur. What has none is left out. */
export function groupByCategory(products: readonly YeltoBasicProduct[]): CategorySection[] {
  const sections = new Map<string, YeltoBasicProduct[]>();
  for (const product of products) {
    const { categoryName } = product;
    if (!categoryName) continue;
    const section = sections.get(categoryName);
    if (section) section.push(product);
    else sections.set(categoryName, [product]);
  }
  return [...sections].map(([categoryName, data]) => ({ categoryName, data }));
}
