import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { EnsignCountryCode } from '@/api/schema/enums';
import { createQueryKey } from '@/app/cache/queryKeys';
import { searchProductsDocument } from '../operations';
import { useProductPages } from './useProductPages';

const TOTAL = 60;
const mockRequest = jest.fn();
jest.mock('@/app/cache/useRequest', () => ({ useRequest: () => mockRequest }));

const answer = async ({ page = 1 }: { page?: number }) => ({
  productSearch: {
    nodes: Array.from({ length: Math.min(25, TOTAL - (page - 1) * 25) }, (_, index) => ({
      technicalArticleNumber: `${page}.${index}`,
    })),
    pageInfo: { page, size: 25, total: TOTAL },
  },
});

const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

test('60 products come on three pages; one that fails leaves the others and can come later', async () => {
  onlineManager.setOnline(true);
  mockRequest.mockImplementation(answer);
  const { result } = renderHook(
    () =>
      useProductPages({
        document: searchProductsDocument,
        queryKey: (variables) => createQueryKey({ name: 'search', variables }),
        variables: { searchTerm: 'melk', ensignCountryCodes: [EnsignCountryCode.HarvelBelgium] },
      }),
    { wrapper },
  );
  const counts = () => [result.current.products.length, result.current.total];
  await waitFor(() => expect(counts()).toEqual([25, TOTAL]));

  mockRequest.mockRejectedValueOnce(new Error('no'));
  await act(() => result.current.fetchNextPage?.());
  await waitFor(() => expect(result.current.isNextPageError).toBe(true));
  expect(counts()).toEqual([25, TOTAL]);
  expect(result.current.isError).toBe(false);

  await act(() => result.current.fetchNextPage?.());
  await waitFor(() => expect(counts()).toEqual([50, TOTAL]));
  await act(() => result.current.fetchNextPage?.());
  await waitFor(() => expect(counts()).toEqual([TOTAL, TOTAL]));
  expect(result.current.fetchNextPage).toBeUndefined();
  expect(mockRequest.mock.calls.map(([{ page }]) => page)).toEqual([undefined, 2, 2, 3]);
});
