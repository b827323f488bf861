/** @jest-environment node */
import { changeControl, resetControl } from '../control/state.ts';
import { closeDatabase, openDatabase } from '../database.ts';
import { findCustomerByEmail } from '../world/customers.ts';
import { STATIONS } from '../world/energy.ts';
import { startSession, stopSession } from '../world/mobility.ts';
import type { Context } from './context.ts';
import { energyStationResolvers } from './energyStations.ts';
import { mobilityResolvers } from './mobility.ts';
import { mobilityHistoryResolvers } from './mobilityHistory.ts';

const signedInAs = (name: string, deviceId: string) =>
  ({ customer: findCustomerByEmail(`${name}@example.com`), deviceId, language: 'nl' }) as Context;
const emma = signedInAs('emma.verlinden', 'phone-1');
const emmasOtherPhone = signedInAs('emma.verlinden', 'phone-2');
const milan = signedInAs('milan.goossens', 'phone-3');

const { id: location } = STATIONS.find(
  ({ name, kind }) => kind === 'CHARGE' && name.includes('Laden'),
)!;
const plug = (number: number) => `${location}-${number}`;
const start = ({ customer, deviceId }: Context, number: number) =>
  startSession(customer!.sub, {
    kind: 'CHARGE',
    stationId: location,
    outlet: plug(number),
    deviceId: deviceId!,
  });
const started = (context: Context, number: number) => {
  const session = start(context, number);
  if (typeof session === 'string') throw new Error(session);
  return session;
};
const status = (transactionId: string) =>
  mobilityResolvers.chargingTransactionStatus({ transactionId }, emma);
const wait = (seconds: number) => changeControl({ clockOffset: seconds * 1_000 });

beforeEach(() => openDatabase());
afterEach(() => resetControl());
afterAll(closeDatabase);

test('a repeated start finds its session; another plug takes its place only while it is unused', () => {
  const { id } = started(emma, 1);
  expect(start(emma, 1)).toMatchObject({ id });
  expect(start(emmasOtherPhone, 2)).toBe('other-session');
  const next = started(emma, 2);
  expect(status(id).transactionStatus).toBe('Canceled');
  wait(10);
  expect(start(emma, 1)).toBe('other-session');
  expect(start(emma, 2)).toMatchObject({ id: next.id });
});

test('a plug in use looks taken, but not to the phone that uses it', () => {
  started(emma, 1);
  const seenBy = (context: Context) => {
    const details = energyStationResolvers.energyStationDetails(
      { id: location, energyType: 'CHARGE' },
      context,
    );
    return 'plugs' in details && details.plugs[0]?.isAvailable;
  };
  expect([seenBy(emma), seenBy(emmasOtherPhone), seenBy(milan)]).toEqual([true, false, false]);
  expect(start(milan, 1)).toBe('in-use');
});

test('what was charged is paid by its tariff and stands in the history', () => {
  const { id } = started(emma, 4);
  wait(6 + 2 * 3600);
  // Two hours at 150 kW are more than a battery takes.
  expect(status(id)).toMatchObject({
    transactionStatus: 'Completed',
    transactionInformation: { chargedKwhs: 60, cost: 0.35 + 60 * 0.69 },
  });
  expect(mobilityHistoryResolvers.mobilityRecentTransactions({}, emma)[0]).toMatchObject({
    transactionType: 'CHARGING',
    totalUnitQuantity: 60,
    transactionDuration: '0:24:06',
  });
});

test('a session just after midnight belongs to the new year', () => {
  const secondsUntilThen = (Date.parse('2026-12-31T23:10:00Z') - Date.now()) / 1_000;
  wait(secondsUntilThen);
  const { id } = started(emma, 1);
  wait(secondsUntilThen + 60);
  stopSession(emma.customer!.sub, id);
  expect(mobilityHistoryResolvers.mobilityTransactionsHistory({}, emma)[0]?.period).toEqual({
    monthLabel: 'januari',
    year: 2027,
  });
});

test('one plug never starts, one holds on twice', () => {
  const { id: cancelled } = started(milan, 5);
  wait(10);
  expect(
    mobilityResolvers.chargingTransactionStatus({ transactionId: cancelled }, milan),
  ).toMatchObject({ transactionStatus: 'Canceled' });
  const { id } = started(emma, 6);
  wait(30);
  const stop = () => stopSession(emma.customer!.sub, id);
  expect([stop(), stop(), stop()]).toEqual([false, false, true]);
  expect(status(id).transactionStatus).toBe('Completed');
});
