/** @jest-environment node */
import { debounce } from './debounce';
import { debounceByKey } from './debounceByKey';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('each call restarts the wait and the last values win', () => {
  const run = jest.fn();
  const search = debounce(run, 300);
  search('m');
  jest.advanceTimersByTime(299);
  search('me');
  jest.advanceTimersByTime(299);
  // 'me' restarted the wait at 299 ms, so at 598 ms one millisecond is still missing.
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([['me']]);
});

test('a longest wait ends an endless stream of calls', () => {
  const run = jest.fn();
  const save = debounce(run, 300, { maxWait: 1000 });
  for (let count = 1; count <= 15; count++) {
    save(count);
    jest.advanceTimersByTime(100);
  }
  // The limit set by call 1 ends at 1000 ms, when call 10 is the last one. Call 11 starts a new
  // limit, but after call 15 at 1400 ms the pause ends first, at 1700 ms.
  expect(run.mock.calls).toEqual([[10]]);
  jest.advanceTimersByTime(300);
  expect(run.mock.calls).toEqual([[10], [15]]);
});

test('a cancelled call never runs, a flushed one runs once', () => {
  const run = jest.fn();
  const save = debounce(run, 300);
  save(1);
  save.cancel();
  save(2);
  save.flush();
  // Nothing is left to run: the first flush cleared the values and both timers.
  save.flush();
  jest.runAllTimers();
  expect(run.mock.calls).toEqual([[2]]);
});

test('each key waits for itself', () => {
  const run = jest.fn();
  const save = debounceByKey(run, 300);
  for (const key of ['milk', 'bread', 'salt', 'eggs']) save(key, 1);
  jest.advanceTimersByTime(200);
  save('milk', 2);
  save.cancel('salt');
  save.flush('eggs');
  expect(run.mock.calls).toEqual([['eggs', 1]]);
  // At 300 ms only bread's wait ends, since milk started again at 200 ms and lasts until 500 ms.
  jest.advanceTimersByTime(100);
  expect(run.mock.calls).toEqual([
    ['eggs', 1],
    ['bread', 1],
  ]);
  save.flush();
  save.flush();
  jest.runAllTimers();
  expect(run.mock.calls.slice(2)).toEqual([['milk', 2]]);
});
