/** @jest-environment node */

test('an engine without sorted copies gets them', () => {
  // Has to come before `require`, which adds the method only where it is missing.
  Reflect.deleteProperty(Array.prototype, 'toSorted');
  require('./language');
  const numbers = [10, 9, 1];
  expect(numbers.toSorted((a, b) => a - b)).toEqual([1, 9, 10]);
  // Without `compare`, numbers sort as texts.
  expect(numbers.toSorted()).toEqual([1, 10, 9]);
  expect(numbers).toEqual([10, 9, 1]);
});
