import { PektoShopName } from '@/api/schema/enums';
import type { getShownContext } from '@/features/ecommerce/basket';
import { chooseCatalogue } from './catalogue';

const { Reduz, Tervbe, Tervlu } = PektoShopName;

test.each([
  ['both brands: the customer’s own', ['DKM', 'TERV'], Reduz, undefined, 'current'],
  ['both brands, shopping at the other', ['DKM', 'TERV'], Tervbe, undefined, 'current'],
  ['a point that only serves the other brand', ['TERV'], Reduz, undefined, 'terravi'],
  ['a point that only serves the main brand', ['DKM'], Tervlu, undefined, 'main'],
  ['no point yet', null, Reduz, undefined, 'main'],
  ['from the main brand, shopping at the other', ['DKM', 'TERV'], Tervbe, Reduz, 'main'],
  ['from the other brand, shopping at the main one', ['DKM', 'TERV'], Reduz, Tervbe, 'terravi'],
  ['from the other brand, no point yet', null, Reduz, Tervbe, 'terravi'],
  ['from a brand that the point doesn’t serve', ['TERV'], Tervbe, Reduz, 'terravi'],
])('%s', (_name, availableShops, shopName, origin, expected) => {
  const context = {
    availableShops,
    shopName,
    catalogId: 'current',
    dkmCatalogId: 'main',
    terraviCatalogId: 'terravi',
  };
  expect(chooseCatalogue(context as ReturnType<typeof getShownContext>, origin)).toBe(expected);
});
