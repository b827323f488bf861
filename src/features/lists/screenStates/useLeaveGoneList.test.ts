/*
 * Checks when `useLeaveGoneList` goes back and when it raises a user error. `openList` puts list
 * 'x' in a fresh query cache and renders the hook without an error; the tests then draw it again
 * with a failure, as a query that fails would.
 */
import { NavigationContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import type { GetShoppingListQuery } from '@/api/schema';
import { ClientError } from '@/app/server/clientError';
import { useStore } from '@/app/store/useStore';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { useLeaveGoneList } from './useLeaveGoneList';

const goBack = jest.fn();
/**
 * Always in front, so that the hook may go back at once.
 */
const navigation = {
  goBack,
  isFocused: () => true,
  addListener: () => () => undefined,
} as never;

const answer = (status: number) => new ClientError({ status }, { query: '' });

function openList(isShared: boolean) {
  // The mock and the store outlive a test. Without this the second one would start with the call
  // and the error of the first.
  goBack.mockClear();
  useStore.getState().clearErrors();
  const client = new QueryClient();
  const list = { list: { id: 'x', isShared } } as GetShoppingListQuery;
  // No members are cached, so `isShared` on this list alone decides whether the customer is told.
  client.setQueryData(SHOPPINGLISTS_KEYS.shoppinglist({ id: 'x' }), list);
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(
      NavigationContext,
      { value: navigation },
      createElement(QueryClientProvider, { client }, children),
    );
  return renderHook(({ error }: { error: Error | null }) => useLeaveGoneList('x', error), {
    wrapper,
    initialProps: { error: null as Error | null },
  });
}

test('the screen of a list that is gone closes once, however often it is drawn', () => {
  const { rerender, result } = openList(true);
  // One error object for all three drawings: the hook's effect depends on its identity, and a new
  // one each time would tell the customer again.
  const gone = answer(404);
  for (let drawing = 0; drawing < 3; drawing++) rerender({ error: gone });
  expect(result.current).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(useStore.getState().currentError?.error).toBe(gone);
});

test('nobody is told about a list of their own, and other failures close nothing', () => {
  const { rerender } = openList(false);
  rerender({ error: answer(500) });
  expect(goBack).not.toHaveBeenCalled();
  rerender({ error: answer(404) });
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(useStore.getState().currentError).toBeNull();
});
