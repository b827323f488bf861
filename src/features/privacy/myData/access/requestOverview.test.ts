/*
 * Follows a request from the hopeful status in the cache to what remains after the answer, for an
 * accepted, a refused and a lost one.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { RightOfAccessProgress as Progress } from '@/api/schema/enums';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import type { SendOperation } from '@/app/cache/useRequest';
import { requestOverview } from './requestOverview';
import { RIGHT_OF_ACCESS_KEYS } from './rightOfAccessKeys';
import { useIsAnswered } from './useIsAnswered';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const { Expired, InProgress } = Progress;
/**
 * Compared by identity below: the row that holds this very object makes the first call reject.
 */
const lost = new TypeError('Network request failed');
const status = (requestStatus: Progress) => ({
  rightOfAccessStatus: {
    requestStatus,
    availableSince: null,
    availableUntil: null,
    pdfUrl: null,
  },
});

const getStatus = () =>
  client.getQueryData(RIGHT_OF_ACCESS_KEYS.rightOfAccessStatus)?.rightOfAccessStatus?.requestStatus;

// Each row gives a name, the server's answer, how the promise ends and the status left in the
// cache. In the second row the status goes from `Expired` to `InProgress` and back to `Expired`.
test.each([
  ['accepted', { requestRightOfAccess: { result: true } }, 'done', InProgress],
  ['refused in a good answer', { requestRightOfAccess: { result: false } }, 'failed', Expired],
  ['done, though the answer was lost', lost, 'done', InProgress],
])('a request that is %s', async (_name, answer, outcome, shown) => {
  onlineManager.setOnline(true);
  // A new random name for each case, so that the cases don't share one.
  openChangesOf(String(Math.random()));
  const request = jest.fn();
  if (answer === lost) request.mockRejectedValueOnce(lost);
  else request.mockResolvedValueOnce(answer);
  // For who looks at the server afterwards.
  request.mockResolvedValue(status(InProgress));
  sendChangesWith(request as SendOperation);

  client.setQueryData(RIGHT_OF_ACCESS_KEYS.rightOfAccessStatus, status(Expired));
  const made = requestOverview({}).answer.then(
    () => 'done',
    () => 'failed',
  );
  // Checked before the answer is awaited: the cache already shows the request as being worked on.
  expect(getStatus()).toBe(InProgress);
  // Mounted while the request is under way, like a screen that is opened again, so it has to begin
  // with false.
  const reopened = renderHook(useIsAnswered);
  expect(reopened.result.current).toBe(false);
  // In the third case the first call rejects and the next one finds `InProgress`, which turns the
  // lost answer into a success.
  expect(await act(() => made)).toBe(outcome);
  expect(getStatus()).toBe(shown);
  expect(reopened.result.current).toBe(true);
});
