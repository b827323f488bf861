import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useIsSending } from '@/app/cache/changes/wiring';
import { InternetStatusProvider } from '@/app/internet/InternetStatusProvider';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { PEKTO_BASKET_CONTEXT_KEYS } from '@/features/ecommerce/basket';
import { useAssortment } from '../categories/useAssortment';
import { usePektoProductsByCommercialArticleNumber } from '../landing/usePektoProductsByCommercialArticleNumber';
import { usePektoFrequentlyPurchasedProducts } from './usePektoFrequentlyPurchasedProducts';
import { usePektoMarketingLists } from './usePektoMarketingLists';

jest.mock('@/app/cache/changes/wiring', () => ({
  ...jest.requireActual<object>('@/app/cache/changes/wiring'),
  useIsSending: jest.fn(() => false),
}));

const request = jest.fn();
const server = { graphQLClient: { request }, withDefaultHeaders: () => ({}) };
const client = new QueryClient({ defaultOptions: { queries: { retry: false, staleTime: 1e6 } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <GraphQLClientContext.Provider value={server as never}>
    <QueryClientProvider client={client}>
      <InternetStatusProvider>{children}</InternetStatusProvider>
    </QueryClientProvider>
  </GraphQLClientContext.Provider>
);
const choose = (catalogId: string) =>
  client.setQueryData(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext, {
    pektoBasketContext: { __typename: 'InitialisedPektoBasketContext', catalogId },
  } as never);
const answer = (id: string) => ({
  pektoFrequentlyPurchasedProducts: { nodes: [{ id }], pageInfo: { page: 1, total: 1 } },
});

test('what is bought again and again is that of the chosen shop, and is ordered there', async () => {
  onlineManager.setOnline(true);
  choose('harvel');
  request.mockResolvedValueOnce(answer('milk'));
  const { result } = renderHook(usePektoFrequentlyPurchasedProducts, { wrapper });
  const shown = () => result.current.frequentlyPurchasedProducts;
  await waitFor(() => expect(shown()).toMatchObject([{ id: 'milk', catalogId: 'harvel' }]));

  let arrive = (_answer: object) => {};
  request.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  act(() => void choose('terravi'));
  // The milk would bring a second service cost.
  await waitFor(() => expect(shown()).toEqual([]));
  arrive(answer('oats'));
  await waitFor(() => expect(shown()).toMatchObject([{ id: 'oats', catalogId: 'terravi' }]));
});

test('until the server has taken the choice, the shop before has nothing to show for it', () => {
  choose('harvel');
  const { result, rerender } = renderHook(
    () => ({ ...usePektoFrequentlyPurchasedProducts(), assortment: useAssortment({}) }),
    { wrapper },
  );
  const showWhileSending = (sent: string) => {
    jest.mocked(useIsSending).mockImplementation((name) => name === undefined || name === sent);
    rerender();
    const { isLoading, frequentlyPurchasedProducts, assortment } = result.current;
    expect(assortment.isLoading).toBe(isLoading);
    return { isLoading, products: frequentlyPurchasedProducts.map(({ id }) => id) };
  };
  expect(showWhileSending('pektoAddProductToBasket')).toEqual({
    isLoading: false,
    products: ['milk'],
  });
  expect(showWhileSending('pektoSetSelectedShop')).toEqual({ isLoading: true, products: [] });
  jest.mocked(useIsSending).mockReturnValue(false);
});

test('what editors and advertisers name knows the shop where it was found', async () => {
  choose('terravi');
  const nodes = [{ id: 'oats' }];
  request.mockResolvedValueOnce({
    pektoMarketingLists: [{ listName: 'BBQ', products: { nodes } }],
  });
  request.mockResolvedValueOnce({ pektoProductsByCommercialArticleNumbers: { nodes } });
  const found = [{ id: 'oats', catalogId: 'terravi' }];
  const lists = renderHook(usePektoMarketingLists, { wrapper }).result;
  await waitFor(() => expect(lists.current.marketingLists[0]?.products).toMatchObject(found));
  const commercialArticleNumbers = ['1'];
  const { result } = renderHook(
    () => usePektoProductsByCommercialArticleNumber({ commercialArticleNumbers }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.products).toMatchObject(found));
});
