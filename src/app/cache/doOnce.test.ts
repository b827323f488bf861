import { onlineManager } from '@tanstack/react-query';
import { ClientError } from '@/app/server/clientError';
import { setCustomer } from './changes/customer';
import { doOnce, InDoubtError } from './doOnce';

const answer = (status: number) =>
  new ClientError({ status, errors: [{ extensions: { status } }] }, { query: '' });
const refusal = answer(400);
const failure = answer(500);
const lost = new TypeError('Network request failed');

beforeEach(() => {
  jest.useFakeTimers();
  onlineManager.setOnline(true);
});
afterEach(() => jest.useRealTimers());

type Look = 'there' | 'missing' | 'out of reach';

/** What comes of it when the server shows this, look by look. The last one stays. */
async function outcomeOf(error: Error, looks: Look[], longest?: number) {
  let count = 0;
  const act = jest.fn().mockRejectedValue(error);
  const find = async () => {
    const look = looks[Math.min(count++, looks.length - 1)];
    if (look === 'out of reach') throw lost;
    return look === 'there' ? 'found' : undefined;
  };
  const options = longest ? { overAt: Date.now() + longest } : undefined;
  const outcome = doOnce(act, find, options).catch((caught: unknown) => caught);
  await jest.runAllTimersAsync();
  expect(act).toHaveBeenCalledTimes(1);
  return outcome;
}

test.each<[string, Error, Look[], unknown]>([
  ['a refusal, whatever the server has', refusal, ['there'], refusal],
  ['a failure of what has happened', failure, ['there'], 'found'],
  ['a failure of what has not', failure, ['missing', 'there'], failure],
  ['a failure of what has happened, seen late', failure, ['out of reach', 'there'], 'found'],
  ['a failure, and nobody to ask', failure, ['out of reach'], expect.any(InDoubtError)],
  ['a lost answer to what has happened', lost, ['there'], 'found'],
  ['a lost answer of a slow server', lost, ['missing', 'missing', 'there'], 'found'],
  ['a lost answer to what has not happened', lost, ['missing'], lost],
  [
    'a tunnel',
    lost,
    ['out of reach', 'out of reach', 'out of reach', 'out of reach', 'there'],
    'found',
  ],
  ['a lost answer, and nobody to ask', lost, ['out of reach'], expect.any(InDoubtError)],
])('%s', async (_name, error, looks, expected) => {
  expect(await outcomeOf(error, looks)).toEqual(expected);
});

test.each([
  ['a lost answer', lost],
  ['a failure', failure],
])('while a slow server may still do it, %s leaves it open', async (_name, error) => {
  expect(await outcomeOf(error, ['missing'], 15_000)).toEqual(expect.any(InDoubtError));
  expect(await outcomeOf(error, ['missing'], 5_000)).toBe(error);
});

test.each<[string, Error, number, unknown]>([
  ['a lost answer', lost, 14_000, 'found'],
  ['a gateway that waits no longer', answer(504), 14_000, 'found'],
  ['a lost answer to what never happens', lost, Infinity, lost],
  ['a failure that the server tells', failure, 14_000, failure],
])('an order gets the time of the slowest server: %s', async (_name, error, time, expected) => {
  const doneAt = Date.now() + time;
  const find = async () => (Date.now() >= doneAt ? 'found' : undefined);
  const act = () => Promise.reject(error);
  const outcome = doOnce(act, find, { isPatient: true }).catch((caught: unknown) => caught);
  await jest.runAllTimersAsync();
  expect(await outcome).toBe(expected);
});

test('offline it fails at once, since nothing has left', async () => {
  onlineManager.setOnline(false);
  expect(await outcomeOf(lost, ['there'])).toBe(lost);
});

test('who has signed in since isn’t asked about it, and hears nothing of it', async () => {
  setCustomer('emma');
  const act = async () => {
    setCustomer('hugo');
    throw lost;
  };
  const find = jest.fn();
  await expect(doOnce(act, find)).rejects.toMatchObject({ customer: 'emma' });
  expect(find).not.toHaveBeenCalled();
});
