import { OrderUnit } from '@/api/schema/enums';
import { getPektoProductDefaultQuantity } from './defaultQuantity';

test.each([
  [[OrderUnit.Weight], 250, 0.25],
  [[OrderUnit.Weight, OrderUnit.Piece], 500, 0.5],
  [[OrderUnit.Piece, OrderUnit.Weight], 250, 1],
  [[OrderUnit.Weight], 0, 1],
  [[OrderUnit.Weight], null, 1],
  [undefined, 250, 1],
])('%s of %s grams: one press adds %s', (orderUnits, weightConversionFactor, quantity) => {
  expect(getPektoProductDefaultQuantity({ orderUnits, weightConversionFactor })).toBe(quantity);
});
