/** @jest-environment node */
import { getToken } from '@/platform/antiBot';
import { createImpervaTokenFetcher } from './useImperva';

jest.mock('@/platform/antiBot');

/**
 * An `Error` as the answer rejects after the delay, a string resolves.
 */
const answerAfter = (milliseconds: number, answer: string | Error) =>
  jest
    .mocked(getToken)
    .mockImplementation(
      () =>
        new Promise((resolve, reject) =>
          setTimeout(
            () => (answer instanceof Error ? reject(answer) : resolve(answer)),
            milliseconds,
          ),
        ),
    );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The last column holds the setter's calls in order. The limit is 3,000 ms: at 2,999 the token
// comes first and stops the timer. At 3,001 the timer has already reported false and given the
// empty text, and the late token still reports true. After a failure at 10 the timer runs on and
// reports false again.
test.each([
  ['in time', 2_999, 'token', 'token', [true]],
  ['too late', 3_001, 'token', '', [false, true]],
  ['with a failure', 10, new Error('away'), '', [false, false]],
])('the service answers %s', async (_name, milliseconds, answer, token, reachable) => {
  answerAfter(milliseconds, answer);
  const setIsImpervaReachable = jest.fn();
  const fetched = createImpervaTokenFetcher(setIsImpervaReachable)();
  // Runs the timers that outlive the result as well, or the second report would be missed.
  await jest.runAllTimersAsync();
  expect(await fetched).toBe(token);
  expect(setIsImpervaReachable.mock.calls.flat()).toEqual(reachable);
});
