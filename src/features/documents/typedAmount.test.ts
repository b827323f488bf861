/** @jest-environment node */
import { readTypedAmount, writeTypedAmount } from './typedAmount';

test.each([
  ['12,6799', 12.67],
  [' 12.5 ', 12.5],
  ['-3', -3],
  ['.5', 0.5],
  // As prices are written everywhere in the app.
  ['1.299', 1299],
  ['1,299', 1299],
  ['1.234.567,891', 1234567.89],
  ['0.500', 0.5],
  ['0,500', 0.5],
  ['1.2999', 1.29],
  ['   ', NaN],
  ['1,2,3', NaN],
  ['1.29,50', NaN],
  ['0x10', NaN],
  ['Infinity', NaN],
  ['1e3', NaN],
])('"%s" is %d', (typed, amount) => {
  expect(readTypedAmount(typed)).toBe(amount);
});

test.each([[1299.5], [64.9], [-3]])('%d is read as it was written', (amount) => {
  expect(readTypedAmount(writeTypedAmount(amount))).toBe(amount);
});
