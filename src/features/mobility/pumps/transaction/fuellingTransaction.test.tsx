import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { InDoubtError } from '@/app/cache/doOnce';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { ClientError } from '@/app/server/clientError';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { classifyRefusal } from './fuellingTransactionErrors';
import { formatQuantityTo2Decimals } from './formatQuantityTo2Decimals';
import { useFuellingTransaction } from './useFuellingTransaction';
import { useStartFuelTransaction } from './useStartFuelTransaction';

jest.mock('../../device/deviceSignature', () => ({
  getDeviceSignature: async () => ({}),
  signWithDeviceKey: async (text: string) => `signed ${text}`,
}));

const mockTellEnd = jest.fn();
jest.mock('./useFuellingTransactionErrors', () => ({
  useFuellingTransactionErrors: () => mockTellEnd,
}));
jest.mock('../../device/useFuelStatus', () => ({ useFuelStatus: () => ({ retry: jest.fn() }) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual<typeof import('react')>('react').useEffect,
  useNavigation: () => ({ setParams: jest.fn() }),
  useRoute: () => ({}),
}));

const refusal = (type?: string) =>
  new ClientError({ status: 200, errors: [{ extensions: { type, status: 400 } }] }, { query: '' });

test.each([
  ['/problem/bad-request/pump-busy', 'pump-busy'],
  ['/problem/cannot-refuel/pump-busy', 'pump-busy'],
  ['/problem/forbidden/cannot-refuel', 'cannot-refuel'],
  ['/problem/forbidden/device-not-enrolled', 'device-not-enrolled'],
  ['/problem/bad-request/other-session', 'other-device'],
  [undefined, 'tech-problem'],
])('the refusal %s', (type, kind) => expect(classifyRefusal(refusal(type))).toBe(kind));

test.each([
  ['42.000l', '42,00 l'],
  ['30.5', '30,50'],
  ['a little', 'a little'],
  [null, ''],
])('the quantity %s', (quantity, text) => expect(formatQuantityTo2Decimals(quantity)).toBe(text));

const answers: Record<string, jest.Mock> = {};
const request = ({ document, variables }: { document: string; variables: object }) =>
  answers[/(?:query|mutation) (\w+)/.exec(document)?.[1] ?? '']?.(variables);
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <GraphQLClientContext
      value={{ graphQLClient: { request }, withDefaultHeaders: () => ({}) } as never}
    >
      {children}
    </GraphQLClientContext>
  </QueryClientProvider>
);

const PLACE = {
  locationId: '7',
  locationName: 'Halle',
  locationAddress: 'Road 1',
  pumpId: '7-1',
  pumpNumber: 1,
};
const openStart = () => renderHook(useStartFuelTransaction, { wrapper }).result.current.mutateAsync;

beforeEach(() => {
  onlineManager.setOnline(true);
  answers.getTransactionNonce = jest.fn(async () => ({ transactionNonce: { nonce: 'n' } }));
  answers.startFuelTransaction = jest.fn();
  answers.getTransactionStatus = jest.fn();
});

const session = (transactionId: string, transactionStatus: string) => ({
  transactionStatus: { transactionId, transactionStatus, pump: { pumpId: PLACE.pumpId } },
});

test.each([
  ['runs', session('b', 'READY'), 'b'],
  ['is over by now', session('b', 'FINISHED'), 'b'],
  ['was there before the press', session('a', 'FINISHED'), undefined],
])(
  'a start whose answer is lost is never sent twice: a fuelling that %s',
  async (_, now, found) => {
    jest.useFakeTimers();
    const lost = new TypeError('no network');
    answers.getTransactionStatus!.mockResolvedValueOnce(session('a', 'FINISHED'));
    answers.getTransactionStatus!.mockResolvedValue(now);
    answers.startFuelTransaction!.mockRejectedValue(lost);
    const outcome = openStart()(PLACE).catch((error) => error);
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    // The pump may still be released.
    const isUnknown = expect.any(InDoubtError);
    expect(await outcome).toEqual(found ? { transactionId: found, interval: null } : isUnknown);
    expect(answers.startFuelTransaction).toHaveBeenCalledTimes(1);
    jest.useRealTimers();
  },
);

test('without a connection nothing begins, also not later', async () => {
  onlineManager.setOnline(false);
  answers.getTransactionNonce!.mockRejectedValue(new TypeError('no network'));
  const start = openStart();
  await act(async () => expect(start(PLACE)).rejects.toThrow('no network'));
  await act(async () => onlineManager.setOnline(true));
  await waitFor(() => expect(client.isMutating()).toBe(0));
  expect(answers.startFuelTransaction).not.toHaveBeenCalled();
});

test('a fuelling that is followed for over half a minute isn’t taken for lost', async () => {
  jest.useFakeTimers();
  answers.getTransactionStatus!.mockResolvedValue(session('b', 'STARTED'));
  const { result } = renderHook(useFuellingTransaction, { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(result.current.stage).toBe('fuelling');
  await act(() => jest.advanceTimersByTimeAsync(40_000));
  expect(mockTellEnd).not.toHaveBeenCalled();
  jest.useRealTimers();
});
