/*
 * Checks that useCollectionChoice ignores a second press on the same row, even after the list has
 * changed in between. The hook runs under real providers, while setInCollection is mocked, so what
 * it would have sent can be counted.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { GraphQLClientProvider } from '@/app/server/GraphQLClientProvider';
import { setInCollection } from '../changes/collectionContent';
import { useCollectionChoice } from './useCollectionChoice';

// Jest lifts this above the imports, so the hook gets the mock too.
jest.mock('../changes/collectionContent', () => ({ setInCollection: jest.fn() }));

const Cache = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
    <GraphQLClientProvider language="nl">{children}</GraphQLClientProvider>
  </QueryClientProvider>
);
/**
 * The count follows from the numbers given, so the two can't contradict each other.
 */
const collection = (...technicalArticleNumbers: string[]) => ({
  collectionId: 'breakfast',
  name: 'Breakfast',
  itemCount: technicalArticleNumbers.length,
  technicalArticleNumbers,
});

test('the second of a double press doesn’t take the product out again', () => {
  const { result, rerender } = renderHook(
    (collections: ReturnType<typeof collection>[]) =>
      useCollectionChoice({
        product: { technicalArticleNumber: '300100' },
        collections,
        onDone: jest.fn(),
      }),
    { wrapper: Cache, initialProps: [collection()] },
  );
  act(() => result.current.toggleFavoritesCollection(collection()));
  // Plays the part of the cache, which shows the product inside after the first press. Without the
  // guard the second press would now read it as in and ask for isIn: false.
  const filled = collection('300100');
  rerender([filled]);
  act(() => result.current.toggleFavoritesCollection(filled));
  // Compares the whole list of calls, so a second one would fail the test whatever its arguments.
  expect(jest.mocked(setInCollection).mock.calls).toEqual([
    [expect.objectContaining({ collectionId: 'breakfast', isIn: true })],
  ]);
});
