/*
 * Checks how a look at a permission turns into a question, an event and a result, with fake
 * permissions in place of the device's. `validatePermission` is called directly for its answers
 * and for questions that overlap. Looks that overtake one another are tested through the hook,
 * because that is where the latest result is kept.
 */
import { act, renderHook } from '@testing-library/react';
import { Analytics } from '@/identity/analytics/analytics';
import type { PermissionResult } from '@/platform/permissionResult';
import { usePermission, validatePermission } from './usePermission';

/**
 * `current` is what a check finds, `answer` what the customer would say if asked.
 */
const permissionOf = (current: PermissionResult, answer: PermissionResult) => ({
  check: jest.fn(async () => current),
  request: jest.fn(async () => answer),
});

let tracked: jest.SpyInstance;
beforeEach(() => (tracked = jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined)));
afterEach(() => jest.restoreAllMocks());

// The last column is the event; undefined means that nobody is asked. In the fourth row 'granted'
// waits as the answer, but 'blocked' never leads to a question and stays the result.
test.each<[PermissionResult, PermissionResult, PermissionResult, string | undefined]>([
  ['denied', 'granted', 'granted', 'runtime permission accepted'],
  ['denied', 'limited', 'limited', 'runtime permission accepted'],
  ['denied', 'blocked', 'blocked', 'runtime permission denied'],
  ['blocked', 'granted', 'blocked', undefined],
  ['granted', 'denied', 'granted', undefined],
])('%s, then answered with %s', async (current, answer, result, event) => {
  const permission = permissionOf(current, answer);
  expect(await validatePermission(permission, 'camera')).toBe(result);
  expect(permission.request).toHaveBeenCalledTimes(event ? 1 : 0);
  expect(tracked.mock.calls.flat()).toEqual(
    event ? [{ event_name: event, runtime_permission: 'camera' }] : [],
  );
});

test('a failing system gives no result', async () => {
  const permission = permissionOf('denied', 'granted');
  permission.request.mockRejectedValue(new Error('away'));
  expect(await validatePermission(permission, 'camera')).toBeUndefined();
  expect(tracked).not.toHaveBeenCalled();
});

test('of two looks at once a screen keeps the latest', async () => {
  // Holds the checks open in the order of their calls, so that the second can be answered before
  // the first.
  const answers: ((result: PermissionResult) => void)[] = [];
  const permission = {
    check: () => new Promise<PermissionResult>((resolve) => answers.push(resolve)),
    request: async () => 'denied' as const,
  };
  const { result } = renderHook(() => usePermission(permission, 'camera'));
  await act(async () => {
    void result.current.validate();
    void result.current.validate();
    answers[1]!('granted');
  });
  // This look is run 1 while `latest` stands at 2, so its 'blocked' is dropped.
  await act(async () => answers[0]!('blocked'));
  expect(result.current).toMatchObject({ status: 'granted', loading: false });
});

test('two who want to know at once ask once', async () => {
  const permission = permissionOf('denied', 'granted');
  // Both share one permission object, the key under which the open question is found.
  const looks = [1, 2].map(() => validatePermission(permission, 'geolocation'));
  expect(await Promise.all(looks)).toEqual(['granted', 'granted']);
  expect(permission.request).toHaveBeenCalledTimes(1);
  expect(tracked).toHaveBeenCalledTimes(1);
});
