/*
 * Checks that only the newest lookup takes effect, that a retry clears the error, that nothing
 * opens after unmounting, and that lookups wait while offline. The fake find doesn't settle by
 * itself: it stores its code and the promise's two callbacks in answers, so a test decides when
 * and in what order answers arrive. That array and the onFound mock are shared, hence the reset
 * before each test.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { useBarcodeLookup } from './useBarcodeLookup';

const answers: {
  barcode: string;
  found: (name: string | null) => void;
  fail: (error: Error) => void;
}[] = [];
const onFound = jest.fn();

const start = () =>
  renderHook(() =>
    useBarcodeLookup({
      find: (barcode) =>
        new Promise<string | null>((found, fail) => answers.push({ barcode, found, fail })),
      describeError: () => ({ message: 'Not found' }),
      onFound,
    }),
  );

beforeEach(() => {
  answers.length = 0;
  onFound.mockReset();
});

test('a late answer never opens an older product', async () => {
  const { result } = start();
  act(() => result.current.handleBarcode('1'));
  act(() => result.current.handleBarcode('2'));
  // By now '2' has replaced '1' as the current lookup, so this answer must be dropped.
  await act(async () => answers[0]!.found('first'));
  expect(onFound).not.toHaveBeenCalled();
  await act(async () => answers[1]!.found('second'));
  expect(onFound).toHaveBeenCalledWith('second', '2');
});

test('the same code is looked up again, after a failure too', async () => {
  const { result } = start();
  act(() => result.current.handleBarcode({ type: 'ean13', data: '0123' }));
  await act(async () => answers[0]!.fail(new Error('404')));
  expect(result.current.error.message).toBe('Not found');
  act(() => result.current.handleBarcode({ type: 'ean13', data: '0123' }));
  // The old message goes as soon as the retry starts, before its answer is there.
  expect(result.current).toMatchObject({ isFetching: true, error: { message: '' } });
  await act(async () => answers[1]!.found('milk'));
  expect(onFound).toHaveBeenCalledTimes(1);
});

test('whoever has left the screen is left alone', async () => {
  const { result, unmount } = start();
  act(() => result.current.handleBarcode('1'));
  unmount();
  await act(async () => answers[0]!.found('late'));
  expect(onFound).not.toHaveBeenCalled();
});

test('offline the last code waits for the connection', async () => {
  onlineManager.setOnline(false);
  const { result } = start();
  act(() => result.current.handleBarcode('1'));
  act(() => result.current.handleBarcode('2'));
  expect(result.current).toMatchObject({ isFetching: false, error: { message: '' } });
  // Neither code has reached find while offline.
  expect(answers).toEqual([]);
  await act(async () => onlineManager.setOnline(true));
  // Both lookups wake up with the connection, but '1' finds itself replaced and stops before find.
  expect(answers.map(({ barcode }) => barcode)).toEqual(['2']);
  // Still fetching, because the answer for '2' is left open.
  expect(result.current.isFetching).toBe(true);
});
