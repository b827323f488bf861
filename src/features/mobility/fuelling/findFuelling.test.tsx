import { renderHook } from '@testing-library/react';
import { EnergyType } from '@/api/schema/enums';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { useFindFuelling } from './useFindFuelling';

jest.mock('../device/deviceSignature', () => ({ getDeviceSignature: async () => ({}) }));
jest.mock('@/app/server/technicalContext', () => ({
  getTechnicalContext: () => ({ deviceId: 'this phone' }),
}));

const START = {
  outletId: '7-1',
  activatedSocketLabel: '1',
  energyStationId: '7',
  energyType: EnergyType.Fuel,
  formerId: 'former',
};

const last = (transactionId: string, number: number, transactionStatus: string) => ({
  transactionStatus: { transactionId, transactionStatus, pump: { pumpId: `7-${number}`, number } },
});
const runningOn = (busyTransactionIdInitiatedFromDeviceId: string) => ({
  fuelStatus: { busyTransactionId: 'a', busyTransactionIdInitiatedFromDeviceId },
});
const nothingRuns = { fuelStatus: { busyTransactionId: null } };

test.each([
  ['runs', runningOn('this phone'), last('a', 1, 'READY'), '1'],
  ['runs at another pump', runningOn('this phone'), last('a', 2, 'STARTED'), '2'],
  ['runs on another phone', runningOn('another phone'), last('a', 1, 'STARTED'), undefined],
  ['is over', nothingRuns, last('a', 1, 'FINISHED'), '1'],
  ['was over at another pump', nothingRuns, last('a', 2, 'FINISHED'), undefined],
  ['was over before the press', nothingRuns, last('former', 1, 'FINISHED'), undefined],
  ['never was', nothingRuns, { transactionStatus: null }, undefined],
])('after a lost answer, a fuelling that %s', async (_, status, lastFuelling, pump) => {
  const request = async ({ document }: { document: string }) =>
    document.includes('getFuelStatus') ? status : lastFuelling;
  const client = { graphQLClient: { request }, withDefaultHeaders: () => ({}) };
  const { result } = renderHook(useFindFuelling, {
    wrapper: ({ children }) => (
      <GraphQLClientContext value={client as never}>{children}</GraphQLClientContext>
    ),
  });
  const found = await result.current.findFuelling(START);
  expect(found?.activatedSocketLabel).toBe(pump);
});
