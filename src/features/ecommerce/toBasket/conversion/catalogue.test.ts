import { PektoShopName } from '@/api/schema/enums';
import { getCatalogIdBasedOnAvailableShops } from './catalogue';

test.each([
  ['both brands: the customer’s own', ['DKM', 'TERV'], PektoShopName.Reduz, 'current'],
  ['both brands, shopping at the other', ['DKM', 'TERV'], PektoShopName.Tervbe, 'current'],
  ['a point that only serves the other brand', ['TERV'], PektoShopName.Reduz, 'terravi'],
  ['a point that only serves the main brand', ['DKM'], PektoShopName.Tervlu, 'main'],
  ['no point yet', null, PektoShopName.Reduz, 'main'],
])('%s', (_name, availableShops, shopName, expected) => {
  expect(
    getCatalogIdBasedOnAvailableShops(availableShops, 'terravi', 'current', 'main', shopName),
  ).toBe(expected);
});
