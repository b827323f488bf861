/*
 * Checks the banner's spoken label, which joins title, amount and elapsed time, against a clock
 * that stands still.
 */
import { render, screen } from '@testing-library/react';
import { setupI18n } from '@/app/language/setupI18n';
import { ActiveChargingSessionBanner } from './ActiveChargingSessionBanner';
import type { InProgressCharging } from './chargingStatus';

beforeAll(() => setupI18n());
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-02T13:04:05Z') }));
afterEach(() => jest.useRealTimers());

// Hours run on past 24, so a little over a day reads 27:04:05. An amount of zero and a missing
// start each leave their part out.
test.each([
  ['2026-03-01T10:00:00Z', 12.5, 'Charging, 12.5 Kwh, 27:04:05'],
  ['2026-03-02T13:04:00Z', 0, 'Charging, 00:00:05'],
  [null, 3, 'Charging, 3 Kwh'],
])('begun at %s with %s kWh', (startTimestamp, chargedKwhs, label) => {
  const transactionInformation = { startTimestamp, chargedKwhs };
  const chargingTransaction = { transactionInformation } as InProgressCharging;
  render(<ActiveChargingSessionBanner chargingTransaction={chargingTransaction} />);
  expect(screen.getByLabelText(label)).toBeTruthy();
});
