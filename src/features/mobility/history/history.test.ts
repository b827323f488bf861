import { ceilChargingTransactionDuration } from './ceilChargingTransactionDuration';
import { mobilityStationAddress } from './mobilityStationAddress';
import { getMonthlyTransactions, type MobilityMonth } from './mobilityTransaction';

test.each([
  ['1:05:00', '01:05'],
  ['0:59:01', '01:00'],
  ['12:30', '12:30'],
  ['5:3', '05:03'],
  ['100:00:01', '100:01'],
  ['1:60:00', ''],
  ['an hour', ''],
  [null, ''],
])('a charging time of %s is shown as "%s"', (duration, expected) =>
  expect(ceilChargingTransactionDuration(duration)).toBe(expected),
);

test.each([
  [{ street: 'MAIN ROAD 5', postalCode: '1000', city: 'TOWN' }, 'Main Road 5, 1000 Town'],
  [{ street: null, postalCode: '1000', city: 'TOWN' }, '1000 Town'],
  [{}, ''],
  [null, ''],
])('the address %j', (address, expected) => expect(mobilityStationAddress(address)).toBe(expected));

const month = (monthLabel: string, year: number, transactions: unknown) =>
  ({ period: { monthLabel, year }, transactions }) as MobilityMonth;

test('months say which year they belong to, unless it is this one; empty ones stay away', () => {
  const history = [
    month('January', 2027, [{}]),
    month('December', 2026, [{}]),
    month('November', 2026, []),
    month('October', 2026, null),
  ];
  const titles = getMonthlyTransactions(history, new Date(2027, 0, 15)).map(({ title }) => title);
  expect(titles).toEqual(['January', 'December 2026']);
});
