/*
 * Shows a running charge as a banner with the amount so far and a clock that ticks each second.
 * The amount comes from the transaction, while the time is worked out here from its start.
 */
import { useEffect, useState } from 'react';
import { formatDuration } from '@/app/dates/formatDuration';
import { parseDate } from '@/app/dates/parseDate';
import { useTranslation } from '@/i18n/useTranslation';
import { SessionBanner } from '../session/SessionBanner';
import type { InProgressCharging } from './chargingStatus';

type Props = { chargingTransaction: InProgressCharging; onPress?: () => void };

/** For how long the car charges already, and how much it has got. */
export function ActiveChargingSessionBanner({ chargingTransaction, onPress }: Props) {
  const { t } = useTranslation();
  // Without transaction information both values are undefined, and the banner shows neither amount
  // nor time. An amount of 0 is left out as well.
  const { startTimestamp, chargedKwhs } = chargingTransaction.transactionInformation ?? {};
  return (
    <SessionBanner
      icon="FuelCarCharging"
      title={t('EnergyStationFinder.ChargingSession.Session.InProgress.Banner.Title')}
      amount={chargedKwhs ? `${chargedKwhs} ${t('EnergyStationFinder.EnergyUnits.Kwh')}` : ''}
      time={useElapsedTime(startTimestamp)}
      onPress={onPress}
      testID="chargingSessionInProgressBanner"
    />
  );
}

/** "00:12:05", by the clock of this device. Empty when nobody knows when it began. */
function useElapsedTime(startTimestamp?: string | null): string {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    // The tick stores the current time instead of adding a second, so a late or skipped tick
    // corrects itself.
    const timer = setInterval(() => setNow(new Date()), 1_000);
    return () => clearInterval(timer);
  }, []);
  const start = parseDate(startTimestamp);
  return start ? formatDuration(start, now) : '';
}
