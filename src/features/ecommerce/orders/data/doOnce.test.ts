import { ClientError } from '@/app/server/clientError';
import { doOnce } from './doOnce';

const refusal = new ClientError(
  { status: 400, errors: [{ extensions: { type: 'order-closed', status: 400 } }] },
  { query: '' },
);
const lost = new TypeError('Network request failed');
const fail = (error: Error) => async () => {
  throw error;
};

test.each([
  ['an answer', async () => 'done', async () => 'found', 'done'],
  ['a refusal, whatever the server has', fail(refusal), async () => 'found', refusal],
  ['a lost answer to what has happened', fail(lost), async () => 'found', 'found'],
  ['a lost answer to what has not', fail(lost), async () => undefined, lost],
  ['a lost answer, and nobody to ask', fail(lost), fail(new Error('offline')), lost],
])('%s', async (_name, act, find, expected) => {
  await expect(doOnce<string>(act, find).catch((error: unknown) => error)).resolves.toBe(expected);
});
