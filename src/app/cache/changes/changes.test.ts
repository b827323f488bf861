import { onlineManager, type QueryClient, QueryObserver } from '@tanstack/react-query';
import type { QueryKeyFor } from '../queryKeys';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

test('online: shows at once, is sent and stays', async () => {
  const { defineChange } = await import('./defineChange');
  const { openChangesOf, sendChangesWith } = await import('./wiring');
  const { UNSAFE_QUERY_CLIENT_REF: client } = await import('../queryClient');
  const { createQueryKey } = await import('../queryKeys');
  const KEY = createQueryKey<{ items: string[] }>({ name: 'list' });
  const server = { items: ['a'] };
  const add = defineChange({
    name: 'add',
    send: async (item: string) => {
      server.items = [...server.items, item];
    },
    touches: (item) => [item],
  }).showIn(KEY, (data, item) =>
    data.items.includes(item) ? data : { items: [...data.items, item] },
  );
  onlineManager.setOnline(true);
  openChangesOf('emma');
  sendChangesWith(jest.fn());
  await client.fetchQuery({ queryKey: KEY, queryFn: () => ({ ...server }) });
  const { answer } = add('b');
  expect(client.getQueryData(KEY)).toEqual({ items: ['a', 'b'] });
  await answer;
  expect(server).toEqual({ items: ['a', 'b'] });
  expect(client.getQueryData(KEY)).toEqual({ items: ['a', 'b'] });
});
