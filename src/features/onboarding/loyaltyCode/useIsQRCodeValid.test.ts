/*
 * Checks with fake timers that a code turns invalid without any new data, and that an end months
 * away doesn't set off the timer at once.
 */
import { act, renderHook } from '@testing-library/react';
import { useIsQRCodeValid } from './useIsQRCodeValid';

afterEach(() => jest.useRealTimers());

test('a code ends while it is on screen, and one that lasts for months doesn’t end early', () => {
  // One minute before the end: after 59 seconds the code still holds, after 61 the timer, due 100
  // milliseconds past the end, has gone off.
  jest.useFakeTimers({ now: new Date('2026-03-02T23:59:00Z') });
  const record = {
    qrCodeNumber: '250012345678',
    qrCodeUrl: 'https://card.yelto.example/yelto/qr/961125001234567800000042',
    isBlocked: false,
    validUntil: '2026-03-03T00:00:00Z',
    createdAt: null,
    updatedAt: null,
  };
  const ending = renderHook(() => useIsQRCodeValid(record));
  const lasting = renderHook(() =>
    useIsQRCodeValid({ ...record, validUntil: '2026-09-01T00:00:00Z' }),
  );
  act(() => jest.advanceTimersByTime(59_000));
  expect(ending.result.current).toBe(true);
  act(() => jest.advanceTimersByTime(2_000));
  expect(ending.result.current).toBe(false);
  expect(lasting.result.current).toBe(true);
});
