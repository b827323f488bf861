import { render } from '@testing-library/react';
import { showLanguage } from '@/i18n/engine';
import { ProductDescription } from './ProductDescription';

beforeAll(() => showLanguage('en'));

test.each([
  ['from 18 years on', { minimumAge: 18, ageRestrictionUnit: 'Year' }, 'Sales from 18 years'],
  ['a toy from 36 months on', { minimumAge: 36, ageRestrictionUnit: 'Month' }, ''],
  ['for everybody', { minimumAge: 0, ageRestrictionUnit: 'Year' }, ''],
] as const)('%s', (_, restriction, text) => {
  const { container } = render(
    <ProductDescription ageRestrictionAttributes={{ ...restriction, maximumAge: null }} />,
  );
  expect(container.textContent).toBe(text);
});
