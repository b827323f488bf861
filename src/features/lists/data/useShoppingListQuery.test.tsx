import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import { type GetShoppingListQuery, ListSubTypeV2 } from '@/api/schema';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { getQueryVariables } from '../domain/listQueryVariables';
import { SHOPPINGLISTS_KEYS } from './queryKeys';
import { useShoppingListItems } from './shoppingList';

const server = { graphQLClient: { request: jest.fn() }, withDefaultHeaders: () => ({}) };

test('offline, the list of a newly chosen store has the items, but no price or aisle of the store before', () => {
  const listSubType = ListSubTypeV2.Dkm;
  const client = new QueryClient();
  const data = { longName: 'Milk', isAvailable: false, walkRouteSequenceNumber: 7, price: {} };
  const items = [{ id: 'milk', product: { technicalArticleNumber: '1', quantity: 2, data } }];
  const ofStoreBefore = getQueryVariables('dkm', listSubType, 'before');
  client.setQueryData(SHOPPINGLISTS_KEYS.shoppinglist(ofStoreBefore), {
    list: { id: 'dkm', items },
  } as unknown as GetShoppingListQuery);

  const { result } = renderHook(() => useShoppingListItems({ listId: 'dkm', listSubType }), {
    wrapper: ({ children }) => (
      <GraphQLClientContext value={server}>
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      </GraphQLClientContext>
    ),
  });
  const [milk] = result.current.items ?? [];
  expect(milk?.product).toMatchObject({
    quantity: 2,
    data: { longName: 'Milk', isAvailable: true, walkRouteSequenceNumber: null, price: null },
  });
});
