import type { PektoShopName } from '@/api/schema/enums';
import {
  mapPektoProductCartAttributes,
  mapPektoProductCommonAttributes,
  mapPektoProductDetailDiscounts,
} from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { Analytics } from '@/identity/analytics/analytics';
import type { ConvertedPektoListItem } from './convertedList';

type Replacement = {
  listId: string;
  shopName: PektoShopName | null | undefined;
  replaced: ConvertedPektoListItem;
  product: YeltoBasicProduct;
};

const LIST = 'list export';

export function trackReplacement({ listId, shopName, replaced, product }: Replacement) {
  const { orderUnit, quantity, listItem } = replaced;
  const name = listItem.description ?? undefined;
  const replacedId = replaced.product?.id;
  const ordered = { product, orderUnit, quantity };
  const cart = mapPektoProductCartAttributes(ordered);
  Analytics.trackEvent({
    event_name: 'product replace',
    list_name: LIST,
    list_id: listId,
    replace_type: replacedId ? 'unavailable' : 'generic',
    products: [
      {
        ...mapPektoProductCommonAttributes({ product, list: LIST, shopName }),
        ...cart,
        new_total_quantity: cart.quantity,
        discounts: mapPektoProductDetailDiscounts(ordered),
      },
    ],
    replaced_products: [
      {
        id: replacedId ?? `generic: ${name}`,
        type: replacedId ? 'real' : 'generic',
        name,
      },
    ],
  });
}
