/*
 * Checks that a new amount for one product renders that product's row and no other. Three rows
 * read one list from the query cache, each inside a `Profiler` that notes its name in `drawn`. The
 * test opens the sheet of one row, empties the record, raises the amount, and then looks at both
 * the cache and the names.
 */
import { NavigationContainer } from '@react-navigation/native';
import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, within } from '@testing-library/react';
import { Profiler } from 'react';
import { type GetShoppingListQuery, ListSubTypeV2, Unit } from '@/api/schema';
import { openChangesOf } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { showLanguage } from '@/i18n/engine';
import { BottomSheetActionsContext } from '@/ui/sheets/bottomSheetContexts';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { getQueryVariables } from '../domain/listQueryVariables';
import type { ListableProduct } from '../domain/listableProduct';
import { DKMProductsListItem } from './DKMProductsListItem';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

// The buttons are found by their texts, so the language has to be set first. Returning the result
// lets Jest wait if it is a promise.
beforeAll(() => showLanguage('en'));

const listId = 'dkm';
/**
 * The rows find the prepared list only if their own query uses this same key.
 */
const listKey = SHOPPINGLISTS_KEYS.shoppinglist(getQueryVariables(listId, ListSubTypeV2.Dkm));
/**
 * One name serves as article number, as product name and as label of the region around the row.
 */
const PRODUCTS = ['Milk', 'Bread', 'Cheese'].map(
  (name) =>
    ({ technicalArticleNumber: name, longName: name, orderUnit: Unit.Piece }) as ListableProduct,
);
/**
 * Holds each product with an amount of 2, none ticked off.
 */
const LIST = {
  list: {
    id: listId,
    subType: ListSubTypeV2.Dkm,
    items: PRODUCTS.map(({ technicalArticleNumber }) => ({
      id: technicalArticleNumber,
      description: technicalArticleNumber,
      completedAt: null,
      product: { technicalArticleNumber, quantity: 2, unitCode: Unit.Piece },
    })),
  },
} as unknown as GetShoppingListQuery;
const server = { graphQLClient: { request: jest.fn() }, withDefaultHeaders: () => ({}) };
const nothing = () => undefined;
/**
 * `showBottomSheet` returns a function, unlike the other two, which return undefined.
 */
const sheets = {
  showBottomSheet: () => nothing,
  closeBottomSheet: nothing,
  onBottomSheetClosed: nothing,
};

test('another amount of one product draws the row of that product alone', () => {
  // While offline, TanStack Query pauses requests in its default network mode, so the amount
  // expected below comes from the local change and not from an answer.
  onlineManager.setOnline(false);
  openChangesOf('somebody');
  client.setQueryData(listKey, LIST);
  let drawn: string[] = [];
  render(
    PRODUCTS.map((product, index) => (
      <section key={index} aria-label={product.longName!}>
        <Profiler id={product.longName!} onRender={(name) => void drawn.push(name)}>
          <DKMProductsListItem
            product={product}
            index={index}
            listId={listId}
            onItemPress={nothing}
          />
        </Profiler>
      </section>
    )),
    {
      wrapper: ({ children }) => (
        <NavigationContainer>
          <GraphQLClientContext value={server}>
            <QueryClientProvider client={client}>
              <BottomSheetActionsContext value={sheets}>{children}</BottomSheetActionsContext>
            </QueryClientProvider>
          </GraphQLClientContext>
        </NavigationContainer>
      ),
    },
  );
  const bread = within(screen.getByRole('region', { name: 'Bread' }));
  fireEvent.click(bread.getByRole('button', { name: '2 st.' }));
  // Forgets the first render and the opening of the sheet, which aren't under test.
  drawn = [];
  fireEvent.click(bread.getByRole('button', { name: 'Increase the quantity' }));
  // Bread is the second product, hence index 1; one press takes it from 2 to 3.
  expect(client.getQueryData(listKey)?.list?.items?.[1]?.product?.quantity).toBe(3);
  // The set drops repeats: a row may render more than once for a change. An empty record would
  // fail as well.
  expect([...new Set(drawn)]).toEqual(['Bread']);
});
