/*
 * Follows `useYeltoQRCodeData` at the till through a server that first fails and then recovers,
 * with fake timers in place of real waiting. The steps build on each other: the first error is
 * shown and cleared, later ones stay silent, and a valid code ends the asking.
 */
import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { GraphQLClientProvider } from '@/app/server/GraphQLClientProvider';
import { AppStorage } from '@/app/storage/appStorage';
import { useStore } from '@/app/store/useStore';
import { useYeltoQRCodeData } from './useYeltoQRCodeData';

jest.mock('@/platform/antiBot', () => ({ getToken: async () => 'not a bot' }));
// The query is enabled only for a complete profile; otherwise no request would go out.
jest.mock('@/features/profile', () => ({ useIsUserProfileComplete: () => true }));

const Surroundings = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
    <GraphQLClientProvider language="en">{children}</GraphQLClientProvider>
  </QueryClientProvider>
);

const CODE = {
  qrCodeNumber: '250012345678',
  qrCodeUrl: 'https://card.yelto.example/yelto/qr/961125001234567800000042',
  isBlocked: false,
  validUntil: null,
  createdAt: null,
  updatedAt: null,
};

/**
 * The async variant lets promises settle between timers, so answers have arrived before the next
 * expectation.
 */
const wait = (duration: number) => act(() => jest.advanceTimersByTimeAsync(duration));
afterEach(() => jest.useRealTimers());

test('at the till a code comes back with the server, and its lack is told once', async () => {
  AppStorage.setString('IS_IMPERVA_REACHABLE', true);
  // Read anew at each request, so assigning 200 later mends the server.
  let status = 500;
  const text = async () =>
    JSON.stringify(status === 200 ? { data: { qrCode: CODE } } : { errors: [{ message: 'no' }] });
  globalThis.fetch = jest.fn(async () => ({ ok: status === 200, status, text })) as never;
  jest.useFakeTimers();
  onlineManager.setOnline(true);
  const { result } = renderHook(() => useYeltoQRCodeData({ isAwaited: true }), {
    wrapper: Surroundings,
  });
  await wait(5_000);
  expect(useStore.getState().currentError).toBeTruthy();
  useStore.getState().clearErrors();

  // Tries go on every 10 seconds and keep failing, but `hasFailedBefore` now silences them.
  await wait(30_000);
  expect(useStore.getState().currentError).toBeFalsy();
  expect(result.current).toMatchObject({ isLoading: false, qrCode: undefined });
  status = 200;
  // Longer than the 10 seconds between tries, so one of them meets the mended server.
  await wait(15_000);
  expect(result.current.qrCode).toEqual(CODE);
  const requests = jest.mocked(fetch).mock.calls.length;
  // Time enough for six more tries, if the valid code hadn't stopped them.
  await wait(60_000);
  expect(fetch).toHaveBeenCalledTimes(requests);
});
