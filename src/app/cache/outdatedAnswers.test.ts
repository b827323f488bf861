import { onlineManager, QueryObserver } from '@tanstack/react-query';
import { useStore } from '@/app/store/useStore';
import { APIError } from './APIError';
import { UNSAFE_QUERY_CLIENT_REF as client } from './queryClient';

const FAILURE = 'refused';

/** Shows a list whose requests end as named, one after the other. */
async function showList(...answers: string[]) {
  onlineManager.setOnline(true);
  const ask = jest.fn(async () => {
    const answer = answers.shift();
    if (answer === FAILURE) throw new Error(FAILURE);
    return answer;
  });
  const queryKey = [String(answers)];
  const meta = { error: new APIError({ withUserFeedback: true }) };
  const observer = new QueryObserver(client, { queryKey, queryFn: ask, meta });
  const hide = observer.subscribe(() => undefined);
  await jest.advanceTimersByTimeAsync(10);
  return { ask, hide, queryKey, shown: () => observer.getCurrentResult().data };
}
const told = () => useStore.getState().currentError !== null;

beforeEach(() => {
  jest.useFakeTimers();
  useStore.getState().clearErrors();
});
afterEach(() => jest.useRealTimers());

test('what was saved shows, although the first request for the new list was refused', async () => {
  const list = await showList('old', FAILURE, 'new');
  const isThere = client.invalidateQueries({ queryKey: list.queryKey });
  await jest.advanceTimersByTimeAsync(900);
  expect(list.shown()).toBe('old');
  await jest.advanceTimersByTimeAsync(200);
  await isThere;
  expect(list.shown()).toBe('new');
  expect(told()).toBe(false);
  list.hide();
});

test('the customer hears of it once it was asked for in vain four times', async () => {
  const list = await showList('old', FAILURE, FAILURE, FAILURE, FAILURE, 'new');
  void client.invalidateQueries({ queryKey: list.queryKey });
  await jest.advanceTimersByTimeAsync(6_000);
  expect(told()).toBe(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told()).toBe(true);
  expect(list.ask).toHaveBeenCalledTimes(5);
  list.hide();
});

test('what has failed for no change of the customer is told at once', async () => {
  const list = await showList('old', FAILURE);
  await client.refetchQueries({ queryKey: list.queryKey });
  expect(told()).toBe(true);
  list.hide();
});
