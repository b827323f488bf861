/*
 * Checks that `useOnceReady` holds back only the last early press, runs it with the newest action,
 * and lets later presses through at once.
 */
import { renderHook } from '@testing-library/react';
import { act } from 'react';
import { useOnceReady } from './useOnceReady';

test('a press waits for what it depends on, and does then what fits by then', () => {
  const done: string[] = [];
  const { result, rerender } = renderHook(
    ({ known }: { known?: string }) =>
      useOnceReady(known !== undefined, (press: string) => done.push(`${press} ${known}`)),
    { initialProps: {} },
  );
  const [press] = result.current;
  act(() => press('first'));
  act(() => press('second'));
  expect([result.current[1], done]).toEqual([true, []]);
  rerender({ known: 'list' });
  expect([result.current[1], done]).toEqual([false, ['second list']]);
  act(() => result.current[0]('third'));
  // Another drawing must not repeat a press: the held one was cleared before it ran.
  rerender({ known: 'list' });
  expect(done).toEqual(['second list', 'third list']);
});
