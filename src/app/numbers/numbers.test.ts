/** @jest-environment node */
import { formatPriceAmount, formatPriceAmountToParts, type Price } from './formatPrice';
import { formatQuantityAmount, formatQuantityToTwoDecimals } from './formatQuantity';
import {
  fixNumberPrecisionErrors,
  getPricePerUnit,
  raiseToDecimals,
  roundToDecimal,
  truncateToDecimals,
} from './precision';
import { OperationType, updateCount } from './updateCount';

const bare = { withoutCurrency: true };

// Without commaSeparated the reading of "12,5" stops at the comma, which leaves 12. With it, each
// comma becomes a point, so "1.234,56" turns into "1.234.56" and is read as 1.234, shown as 1,23:
// points that group thousands aren't understood.
test.each<[Price, string]>([
  [{ amount: 12.5 }, '€\u00a012,50'],
  [{ amount: 0 }, '€\u00a00,00'],
  [{ amount: '-0' }, '€\u00a00,00'],
  [{ amount: -3.5 }, '- €\u00a03,50'],
  [{ amount: 0.125 }, '€\u00a00,13'],
  [{ amount: 0.124 }, '€\u00a00,12'],
  [{ amount: 1234567.891, currency: 'EUR' }, '€\u00a01.234.567,89'],
  [{ amount: 12.5, currency: 'USD' }, 'US$\u00a012,50'],
  [{ amount: '12,5' }, '€\u00a012,00'],
  [{ amount: '12,5', config: { commaSeparated: true } }, '€\u00a012,50'],
  [{ amount: '1.234,56', config: { commaSeparated: true } }, '€\u00a01,23'],
  [{ amount: 1234.5, config: bare }, '1.234,5'],
  [{ amount: 12, config: bare }, '12'],
  [{ amount: 'free' }, '€\u00a0NaN'],
])('the price %p reads %p', (price, text) => {
  expect(formatPriceAmount(price)).toBe(text);
});

// The minus stands behind the symbol here, unlike in the single text. The comma belongs to the
// whole part and goes away together with the currency.
test.each<[Price, [string, string]]>([
  [{ amount: 1234.5 }, ['€\u00a01.234,', '50']],
  [{ amount: 1234.5, config: bare }, ['1.234', '50']],
  [{ amount: -2.5 }, ['€\u00a0-2,', '50']],
  [{ amount: -2.5, config: bare }, ['-2', '50']],
  [{ amount: 7, config: bare }, ['7', '00']],
])('the price %p in parts', (price, parts) => {
  expect(formatPriceAmountToParts(price)).toEqual(parts);
});

// The amounts sit on the edges: 0.125 is a tie, 99.999 carries over to 100,00, and 1000 is the
// first with a grouping point. The single text is compared above zero only, because the platform
// writes a minus after the symbol, as the parts do.
test('agrees with the Belgian Dutch notation of the platform', () => {
  const euros = new Intl.NumberFormat('nl-BE', { style: 'currency', currency: 'EUR' });
  const plain = new Intl.NumberFormat('nl-BE');
  for (const amount of [0.1, 0.125, 1, 99.999, 999, 1000, 12345.678, 1e9]) {
    expect(formatPriceAmount({ amount })).toBe(euros.format(amount));
    expect(formatPriceAmount({ amount, config: bare })).toBe(plain.format(amount));
    expect(formatPriceAmountToParts({ amount: -amount }).join('')).toBe(euros.format(-amount));
  }
});

test.each([
  [1.5, '1,5'],
  [2, '2'],
  ['0.25', '0,25'],
])('the quantity %p', (quantity, text) => {
  expect(formatQuantityAmount(quantity)).toBe(text);
});

// Units are trimmed and put in lower case before they are looked up, so " KG " finds kg. "pieces"
// isn't in the list and leaves the bare number; the text "3" is refused for its type, whatever it
// holds.
test.each([
  [1.5, 'kg', '1,50 kg'],
  [3, ' KG ', '3,00 kg'],
  [12, 'L', '12,00 l'],
  [3.456, undefined, '3,46'],
  [1234.5, 'pieces', '1.234,50'],
  ['3', 'kg', ''],
])('%p in %p with two decimals', (value, unit, text) => {
  expect(formatQuantityToTwoDecimals(value, unit)).toBe(text);
});

// These calls run while the table is built, so one that throws fails the whole file and not just
// its row. 0.1 + 0.2 raised to one decimal is the delicate one: times ten it is
// 3.0000000000000004, which would go up to 0.4 if the noise weren't rounded off first.
test.each([
  [truncateToDecimals(1.239), 1.23],
  [truncateToDecimals(-1.239), -1.23],
  [truncateToDecimals(0.29), 0.29],
  [truncateToDecimals(50.8467), 50.84],
  [truncateToDecimals(0.12345, 4), 0.1234],
  [raiseToDecimals(1.231), 1.24],
  [raiseToDecimals(0.1 + 0.2, 1), 0.3],
  [roundToDecimal('2,679'), 2.67],
  [getPricePerUnit(10, 3), 3.33],
  [getPricePerUnit(2, 3), 0.66],
  [getPricePerUnit(12.5, 0), 0],
  [getPricePerUnit(null, 3), 0],
  [fixNumberPrecisionErrors(0.1 + 0.2), 0.3],
])('%p is %p', (result, expected) => {
  expect(result).toBe(expected);
});

// Both limits can be reached but not passed: 4 may become 5 with a maximum of 5, and 5 stays.
// Without a minimum, 1 goes down to 0.
test.each([
  [1, OperationType.Subtract, 1, undefined, undefined],
  [1, OperationType.Subtract, undefined, undefined, 0],
  [5, OperationType.Add, 1, 5, undefined],
  [4, OperationType.Add, 1, 5, 5],
])('count %p, operation %p between %p and %p', (count, operation, minimum, maximum, next) => {
  expect(updateCount(count, operation, minimum, maximum)).toBe(next);
});
