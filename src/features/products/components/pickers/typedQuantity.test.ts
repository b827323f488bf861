/** @jest-environment node */
import { formatAmountPickerValue, readTypedQuantity, stepQuantity } from './typedQuantity';

// Pieces drop the separator but keep the digits behind it, so 1,25 turns into 125, not 1. Only the
// first comma becomes a point; a second one is stripped like a letter.
test.each([
  ['1,25', '1.25', '125'],
  ['1.2.3', '1.23', '123'],
  ['1,2,3', '1.23', '123'],
  ['-3 kg', '3', '3'],
  [',', '.', ''],
  ['', '', ''],
])('typing %p shows %p as a weight and %p as pieces', (text, weight, pieces) => {
  expect(formatAmountPickerValue(text, true)).toBe(weight);
  expect(formatAmountPickerValue(text, false)).toBe(pieces);
});

// Rounding is to one decimal: 1.25 becomes 12.5 tenths, then 13, hence 1.3.
test.each([
  ['1.25', 1.3],
  ['', 0],
  ['0.04', 0],
  ['.', undefined],
  ['.5', 0.5],
])('the text %p stands for %p', (text, quantity) => {
  expect(readTypedQuantity(text)).toBe(quantity);
});

// 0.2 + 0.1 is slightly above 0.3 in floating point; toBe passes because the sum is rounded.
test.each([
  ['0.2', 1, true, 0.3],
  ['0.1', -1, true, 0],
  ['1', -1, false, 0],
  ['0', -1, false, 0],
  ['.', 1, false, 1],
  ['7', 1, false, 8],
] as const)('from %p a step of %p (weight: %p) leads to %p', (text, direction, isWeight, next) => {
  expect(stepQuantity(text, direction, isWeight)).toBe(next);
});
