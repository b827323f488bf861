import { onlineManager } from '@tanstack/react-query';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { ClientError } from '@/app/server/clientError';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '../data/queryKeys';
import { pektoCancelOrderDocument } from '../operations';
import { cancelOrder } from './cancelOrder';

const answer = (...ids: string[]) =>
  ({ pektoOrderByStatus: { nodes: ids.map((orderId) => ({ orderId })) } }) as never;

const gone = new ClientError(
  { status: 404, errors: [{ message: 'gone', extensions: { status: 404 } }] },
  { query: '' },
);

test.each([
  ['its answer is lost', new TypeError('Network request failed')],
  ['another phone was first', gone],
])('a cancelled order is in no list any more when %s', async (_when, error) => {
  onlineManager.setOnline(true);
  openChangesOf('emma');
  sendChangesWith(async (document) => {
    if ((document as unknown) === pektoCancelOrderDocument) throw error;
    return answer('other');
  });
  const open = PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus({ filter: 'open' });
  const all = PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus({});
  client.setQueryData(open, answer('cancelled'));
  client.setQueryData(all, answer('cancelled', 'other'));

  await cancelOrder({ orderId: 'cancelled', isBasket: false });
  expect(client.getQueryData(open)).toEqual(answer());
  expect(client.getQueryData(all)).toEqual(answer('other'));
});
