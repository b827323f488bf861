import { showLanguage, translate } from '@/i18n/engine';
import { formatDistanceBetweenTwoCoordinates } from './distance';
import { formatPower, formatPricePerUnit, getRateListItemTitle } from './tariff';

beforeEach(() => showLanguage('en'));

test.each([
  ['nl', '7,4 Kw', '1,11 Km'],
  ['fr', '7,4 Kw', '1,11 Km'],
  ['en', '7.4 Kw', '1.11 Km'],
] as const)('power and distances in %s', async (language, power, far) => {
  await showLanguage(language);
  const here = { latitude: 50.85, longitude: 4.35 };
  const measure = (latitude: number) =>
    formatDistanceBetweenTwoCoordinates({
      coordinateA: here,
      coordinateB: { ...here, latitude },
      kilometerUnit: 'Km',
      meterUnit: 'm',
    });
  expect(formatPower({ amount: 7.42, unit: 'Kw' })).toBe(power);
  expect(measure(50.86)?.formatted).toBe(far);
  expect(measure(50.852)).toEqual({ distance: 222, formatted: '222 m' });
});

test('what nobody knows isn’t written', () => {
  expect(formatPower(null)).toBeNull();
  expect(formatPower({ amount: null, unit: 'Kw' })).toBeNull();
  expect(formatPricePerUnit(undefined)).toBeNull();
  expect(formatPricePerUnit({ amount: 0.49, unit: 'Kwh' })).toBe('€\u00a00,49/Kwh');
});

test.each([
  ['KWH', [5], ['Price per kWh']],
  ['KWH', [20, null], ['Price for the first 20 Kwh', 'Price after 20 Kwh consumption']],
  ['KWH', [null, null], ['', '']],
  [
    'HOUR',
    [1.5, 2, null],
    ['Price for the first 1h30', 'Price after charging 1h30', 'Price after charging 2h'],
  ],
  ['HOUR', [0.25, null], ['Price for the first 0h15', 'Price after charging 0h15']],
] as const)('the titles of a tariff in %s with the limits %j', (type, limits, titles) => {
  const rates = limits.map((limit) => ({ limit }));
  expect(
    rates.map((_, index) => getRateListItemTitle({ t: translate, type, rates, index })),
  ).toEqual(titles);
});
