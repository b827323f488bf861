import { render, screen } from '@testing-library/react';
import { showLanguage } from '@/i18n/engine';
import { ProductAllergenSection } from './ProductAllergenSection';

jest.mock('@/app/configuration/featureFlags', () => ({ useFeatureFlag: () => true }));

test('who only hears the page hears which allergen concerns them', async () => {
  await showLanguage('en');
  const contains = [
    { allergen: 'Gluten', isUserAllergy: true },
    { allergen: 'Eggs', isUserAllergy: false },
  ];
  render(
    <ProductAllergenSection
      allergenData={{ contains, mayContain: [] } as never}
      hasNoFoodPreferenceData={false}
    />,
  );
  expect(
    screen.getByRole('group', { name: 'Gluten. Does not meet your preferences' }),
  ).toBeTruthy();
  expect(screen.queryByRole('group', { name: /Eggs/ })).toBeNull();
});
