/** @jest-environment node */
import { PlaceOpenFilter, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { countFilter, defaultFilter } from './placeFilter';

const gas = { ...defaultFilter, fuel: { hasCNG: true, hasHydrogen: true } };
const open = { ...defaultFilter, open: PlaceOpenFilter.IsOpenNow };

test.each([
  [undefined, undefined, false, 0],
  [StoreType.Harvel, open, false, 2],
  [StoreType.Petrava24, gas, false, 3],
  // The caller has chosen the kind of shop, not the customer.
  [StoreType.Petrava24, gas, true, 2],
  [StoreType.Petrava24, undefined, true, 0],
  // Left over from the kind chosen before.
  [StoreType.Nordo, gas, false, 1],
])('%s with %j (fixed: %s) counts as %i filters', (storeType, filter, isFixed, count) => {
  expect(countFilter(storeType, filter, isFixed)).toBe(count);
});
