/*
 * Checks what FolderContent shows after a failed request, once with earlier data and once without.
 * The data hook and the list are mocked, so the tests decide the answer and read the number of
 * offers as text.
 */
import { render, screen } from '@testing-library/react';
import { showLanguage } from '@/i18n/engine';
import { useDKMAggregatedPromotionsAndProductsByIds } from '../data/useDKMAggregatedPromotionsAndProductsByIds';
import type { FolderBanner } from '../data/useDKMPromotionsFolderBanners';
import { FolderContent } from './FolderContent';

jest.mock('../data/useDKMAggregatedPromotionsAndProductsByIds');
jest.mock('../list/PromotionsList', () => ({
  PromotionsList: ({ data }: { data?: unknown[] }) => `${data?.length} offers`,
}));

// The tests look for the English label of the retry button.
beforeAll(() => showLanguage('en'));

/**
 * The one id matters: without ids FolderContent shows the intro and doesn't look at the answer.
 */
const show = (answer: { data?: object[]; isError: boolean }) => {
  jest
    .mocked(useDKMAggregatedPromotionsAndProductsByIds)
    .mockReturnValue({ isLoading: false, refetch: jest.fn(), ...answer } as never);
  render(<FolderContent folderBanner={{ productIds: ['a'] } as FolderBanner} />);
};

test('offers that are there stay when a later answer fails', () => {
  show({ data: [{ promotionId: 'a' }], isError: true });
  expect(screen.getByText('1 offers')).toBeTruthy();
});

test('without any answer the customer can ask again', () => {
  show({ isError: true });
  expect(screen.getByRole('button', { name: 'Try again' })).toBeTruthy();
});
