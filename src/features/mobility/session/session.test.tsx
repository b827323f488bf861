import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { EnergyType } from '@/api/schema/enums';
import { InDoubtError } from '@/app/cache/doOnce';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { ClientError } from '@/app/server/clientError';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { useChargingTransactionStatusPolling } from '../charging/useChargingTransactionStatusPolling';
import { NO_SESSION, useMobilityStore } from '../state/mobilityStore';
import { findFirstStep } from './SessionStepper';
import { useStartTransaction } from './useStartTransaction';

const mockSecure = jest.fn();
jest.mock('../activation/useMobilityOnboardingNavigation', () => ({
  useMobilityOnboardingNavigation: () => ({ navigateToSecuritySetup: mockSecure }),
}));
jest.mock('@/app/internet/useOfflineToast', () => ({
  useOfflineToast: () => ({
    performOnline: ({ onSuccess }: { onSuccess: () => unknown }) => onSuccess(),
  }),
}));
jest.mock('../device/deviceSignature', () => ({
  getDeviceSignature: async () => ({ encryptedDeviceId: 'signed' }),
}));
jest.mock('@/app/configuration/combinedFlags', () => ({
  isMobilityEnabled: () => ({ hasChargingStationsEnabled: true }),
}));

const CUSTOMER = '';
const sessionNow = () => useMobilityStore.getState().sessions[CUSTOMER] ?? NO_SESSION;
const changeSession = (change: object) =>
  act(() => useMobilityStore.getState().changeSession(CUSTOMER, change));

const place = (label: string) => ({
  activatedSocketLabel: label,
  energyStationId: '7',
  energyType: EnergyType.Charge,
});
const startAt = (label: string) => ({ ...place(label), outletId: label });

const refusal = (type: string, status = 400) =>
  new ClientError({ status: 200, errors: [{ extensions: { type, status } }] }, { query: '' });

const answer = jest.fn();
const graphQLClient = { request: ({ variables }: { variables: object }) => answer(variables) };
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <GraphQLClientContext value={{ graphQLClient, withDefaultHeaders: () => ({}) } as never}>
      {children}
    </GraphQLClientContext>
  </QueryClientProvider>
);

type Options = Parameters<typeof useStartTransaction>[0];

function openStart(send: jest.Mock, lookUp?: Options['lookUp']) {
  const outcome = { onStarted: jest.fn(), onFailed: jest.fn() };
  const start = () => useStartTransaction({ mutationKey: ['start'], send, lookUp, ...outcome });
  return { ...renderHook(start, { wrapper }), ...outcome };
}

beforeEach(() => {
  client.clear();
  onlineManager.setOnline(true);
  useMobilityStore.getState().clearSession(CUSTOMER);
  mockSecure.mockClear();
});

test('two presses and a lost answer make one session, known also after the screen has gone', async () => {
  const send = jest.fn().mockRejectedValueOnce(new TypeError('no network')).mockResolvedValue('a');
  const { result, unmount, onStarted } = openStart(send);
  const { startTransaction } = result.current;
  const both = Promise.all([startTransaction(startAt('1')), startTransaction(startAt('1'))]);
  unmount();
  await both;
  expect(send).toHaveBeenCalledTimes(2);
  expect(onStarted).toHaveBeenCalledTimes(1);
  const currentTransaction = { ...place('1'), transactionId: 'a' };
  expect(sessionNow()).toEqual({ ...NO_SESSION, currentTransaction });
});

test('a session that nobody has heard of is found when it bars the next', async () => {
  changeSession({ unansweredStart: { ...startAt('1'), askedAt: Date.now() } });
  const send = jest.fn(async ({ outletId }) => {
    if (outletId === '1') return 'a';
    throw refusal('/problem/bad-request/other-session');
  });
  const { result, onStarted } = openStart(send);
  await act(() => result.current.startTransaction(startAt('2')));
  expect(onStarted).toHaveBeenCalled();
  expect(sessionNow().currentTransaction).toEqual({ ...place('1'), transactionId: 'a' });
});

test.each([
  ['at that pump nothing is sent', '1', 0],
  ['at another pump it isn’t begun again', '2', 1],
])('a fuelling that nobody has heard of is looked up: %s', async (_, label, sent) => {
  changeSession({ unansweredStart: { ...startAt('1'), askedAt: Date.now() } });
  const send = jest.fn().mockRejectedValue(refusal('/problem/bad-request/other-session'));
  const running = { ...place('1'), transactionId: 'a' };
  const findFuelling = jest.fn(async () => running);
  const { result, onStarted } = openStart(send, {
    findFuelling,
    findUntilKnown: findFuelling,
    findFormerId: async () => null,
  });
  await act(() => result.current.startTransaction(startAt(label)));
  expect(onStarted).toHaveBeenCalled();
  expect(send).toHaveBeenCalledTimes(sent);
  expect(sessionNow().currentTransaction).toEqual(running);
});

test('a phone that slept while it started tells that nobody knows, and sends nothing more by itself', async () => {
  const awake = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(awake);
  const send = jest.fn(async () => {
    clock.mockReturnValue(awake + 60_000);
    throw new TypeError('no network');
  });
  const { result, onFailed } = openStart(send);
  await act(() => result.current.startTransaction(startAt('1')));
  clock.mockRestore();
  expect(send).toHaveBeenCalledTimes(1);
  expect(onFailed.mock.lastCall).toEqual([expect.any(InDoubtError)]);
  expect(sessionNow().unansweredStart).toMatchObject(startAt('1'));
});

test.each([
  ['/problem/forbidden/device-not-enrolled', 400, 1, 0],
  ['/problem/bad-request/charging-in-use', 400, 0, 1],
  ['/problem/internal-server-error', 500, 0, 1],
])('%s', async (type, status, secured, failed) => {
  const { result, onFailed } = openStart(jest.fn().mockRejectedValue(refusal(type, status)));
  await act(() => result.current.startTransaction(startAt('1')));
  expect(mockSecure).toHaveBeenCalledTimes(secured);
  expect(onFailed).toHaveBeenCalledTimes(failed);
  expect(sessionNow()).toEqual(NO_SESSION);
});

test('a cancelled session is forgotten, and the next one begins without its status', async () => {
  answer.mockImplementation(({ transactionId }) =>
    transactionId === 'a'
      ? Promise.resolve({
          chargingTransactionStatus: { __typename: 'CanceledTransactionStatus', transactionId },
        })
      : new Promise(() => {}),
  );
  changeSession({ currentTransaction: { ...place('1'), transactionId: 'a' } });
  const { result } = renderHook(useChargingTransactionStatusPolling, { wrapper });
  await waitFor(() => expect(sessionNow()).toEqual(NO_SESSION));
  expect(result.current.transactionStatus?.transactionId).toBe('a');

  changeSession({ currentTransaction: { ...place('1'), transactionId: 'b' } });
  expect(result.current.transactionStatus).toBeUndefined();
  expect(sessionNow().currentTransaction?.transactionId).toBe('b');
});

test('a session that the server does not know bars no other', async () => {
  answer.mockRejectedValue(refusal('/problem/not-found/transaction', 404));
  changeSession({ currentTransaction: { ...place('1'), transactionId: 'a' } });
  renderHook(useChargingTransactionStatusPolling, { wrapper });
  await waitFor(() => expect(sessionNow()).toEqual(NO_SESSION));
});

test.each([
  ['nothing runs', { isOpen: false, hasEnded: false }, 1],
  ['it has been closed meanwhile', { isOpen: false, hasEnded: false, wanted: 2 }, 1],
  ['only its end is left', { isOpen: false, hasEnded: false, wanted: 3 }, 3],
  ['one runs, whatever was asked for', { isOpen: true, hasEnded: false, wanted: 3 }, 2],
  ['it has ended', { isOpen: true, hasEnded: true }, 3],
])('the first page when %s', (_, situation, page) => expect(findFirstStep(situation)).toBe(page));
