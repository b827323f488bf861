/** @jest-environment node */
import { OrderUnit, Unit } from '@/api/schema/enums';
import {
  getDefaultUnit,
  mapOrderUnitToUnit,
  mapToProductOrderUnit,
  mapUnitToOrderUnit,
} from './orderUnits';

const { Kilogram, Piece, PieceOrKilogram } = Unit;

// Only weight is kept in kilograms; every other order unit, or none, falls back to pieces.
test.each([
  [OrderUnit.Weight, Kilogram],
  [OrderUnit.Pack, Piece],
  [OrderUnit.Person, Piece],
  [undefined, Piece],
])('a quantity in %s is kept in %s', (orderUnit, unit) => {
  expect(mapOrderUnitToUnit(orderUnit)).toBe(unit);
});

// What is sold either way is picked in pieces here, although `getDefaultUnit` puts it on a list in
// kilograms.
test.each([
  [Kilogram, OrderUnit.Weight],
  [PieceOrKilogram, OrderUnit.Piece],
  [null, undefined],
])('a list item in %s is picked in %s', (unit, orderUnit) => {
  expect(mapUnitToOrderUnit(unit)).toBe(orderUnit);
});

// The price unit decides only where the order unit is missing: Piece stays Piece even when priced
// by the kilogram.
test.each([
  [Piece, Kilogram, Piece],
  [PieceOrKilogram, Piece, Kilogram],
  [undefined, Kilogram, Kilogram],
  [null, null, Piece],
])('ordered in %s and priced in %s, it goes on a list in %s', (orderUnit, priceUnit, unit) => {
  expect(getDefaultUnit(orderUnit, priceUnit)).toBe(unit);
});

test('what is sold either way is weighed unless the customer says otherwise', () => {
  expect(mapToProductOrderUnit(PieceOrKilogram)).toEqual([OrderUnit.Weight, OrderUnit.Piece]);
  expect(mapToProductOrderUnit(null)).toEqual([OrderUnit.Piece]);
  // The cast stands for a unit outside the enum: it gives undefined, whereas null counts as Piece.
  expect(mapToProductOrderUnit('Bunch' as Unit)).toBeUndefined();
});
