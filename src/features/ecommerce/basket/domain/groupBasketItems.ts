import type { PektoShopName } from '@/api/schema/enums';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import type { PektoBasketItem } from './basketLine';

/** A heading with its products. That of a shop has none: its categories follow. */
export type BasketSection = {
  /** Stays with the section when one above it comes or goes, so that its rows aren't drawn anew. */
  key: string;
  type: 'unavailable' | 'shop' | 'category';
  shopName?: PektoShopName;
  /** A category without a name has no heading. */
  categoryName?: string;
  data: YeltoBasicProduct[];
  /** Where each product stands in the whole basket, from 0. */
  position: Record<string, number>;
};

type Shop = { shopName: PektoShopName | null; categories: Map<string, YeltoBasicProduct[]> };

/**
 * What isn't available comes first, then what names no shop. Then shop by shop, the newest category on top. While an
 * order is being changed, what isn't available stays where it was.
 */
export function groupBasketItemsByShopAndCategory(
  lines: readonly PektoBasketItem[],
  isAmendingOrder: boolean,
): BasketSection[] {
  const unavailable: YeltoBasicProduct[] = [];
  const shops = new Map<PektoShopName | null, Shop>([
    [null, { shopName: null, categories: new Map() }],
  ]);
  for (const line of lines) {
    const { shopName, categoryName, isAvailable } = line;
    const product = toProduct(line);
    if (isAvailable === false && !isAmendingOrder) {
      unavailable.push(product);
      continue;
    }
    const shop = shops.get(shopName) ?? { shopName, categories: new Map() };
    shops.set(shopName, shop);
    const category = shop.categories.get(categoryName ?? '') ?? [];
    shop.categories.set(categoryName ?? '', [...category, product]);
  }

  const sections: Omit<BasketSection, 'position'>[] = [...shops.values()].flatMap(
    ({ shopName, categories }) => [
      ...(shopName ? [{ key: shopName, type: 'shop' as const, shopName, data: [] }] : []),
      ...[...categories].toReversed().map(([categoryName, data]) => ({
        key: `${shopName} ${categoryName}`,
        type: 'category' as const,
        categoryName,
        data,
      })),
    ],
  );
  if (unavailable.length > 0)
    sections.unshift({ key: 'unavailable', type: 'unavailable', data: unavailable });
  let next = 0;
  return sections.map((section) => ({
    ...section,
    position: Object.fromEntries(section.data.map(({ id }) => [id, next++])),
  }));
}

const products = new WeakMap<PektoBasketItem, YeltoBasicProduct>();

/** The same line gives the same product, so that its row isn't drawn again. */
function toProduct(line: PektoBasketItem) {
  const product = products.get(line) ?? PektoYeltoBasicProduct.fromBasket(line);
  products.set(line, product);
  return product;
}
