/*
 * Tells what a customer fuelled and charged before, from two sources: sessions in `mobility` that
 * are completed, and invented ones for customers with a history. `pastSessions` merges and sorts
 * them, and adds the local day last, as neither source has it. Nothing is stored, so the list is
 * computed at each call.
 */
import { hasHistory } from './customers.ts';
import { FUEL_PRICE, STATIONS, type Station } from './energy.ts';
import { isInHolidays } from './holidays.ts';
import { daysAgo, localDay } from './localTime.ts';
import { findStation, mobility, progress } from './mobility.ts';
import { round } from './products.ts';

export type PastSession = {
  kind: Station['kind'];
  station: Station;
  at: string;
  /** On which it began at the station: at half past midnight that is another one than in UTC. */
  day: string;
  /** Litres or kilowatt-hours. */
  quantity: number;
  unitPrice: number;
  total: number;
  /** Only charging takes long enough to be told. */
  duration: string | null;
};

/** The latest first. */
export const pastSessions = (sub: string): PastSession[] =>
  [
    ...finishedSessions(sub),
    ...(hasHistory(sub) ? EARLIER.map(makeSession).filter(({ at }) => !isInHolidays(at)) : []),
  ]
    .toSorted((one, other) => other.at.localeCompare(one.at))
    .map((session) => ({ ...session, day: localDay(new Date(session.at)) }));

function finishedSessions(sub: string): Omit<PastSession, 'day'>[] {
  // `flatMap` lets the callback drop a session by returning an empty array: one that isn't
  // completed, or whose station can't be found any more.
  return mobility.get(sub).sessions.flatMap((session) => {
    const { status, quantity, unitPrice, cost, endedAt } = progress(session);
    const station = findStation(session.kind, session.stationId);
    if (status !== 'Completed' || !station) return [];
    const seconds = Math.round((endedAt.getTime() - Date.parse(session.startedAt)) / 1000);
    return {
      kind: session.kind,
      station,
      at: session.startedAt,
      quantity,
      unitPrice,
      total: cost,
      duration: session.kind === 'CHARGE' ? writeDuration(seconds) : null,
    };
  });
}

/**
 * Hours are neither padded nor limited to a day: 4261 seconds become "1:11:01".
 */
const writeDuration = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map((part, index) => (index === 0 ? String(part) : String(part).padStart(2, '0')))
    .join(':');

/** Every twelve days one, for more than a year. */
const EARLIER = Array.from({ length: 36 }, (_, index) => index);
const KWH_PRICE = 0.49;

/**
 * The index settles everything but the date, so the same past comes back at each call. Index 1 is
 * charging: 19.4 kWh at 0.49, 14 days back, for 4261 seconds. The remainder by 4 picks among the
 * first four stations of the kind, so each kind needs at least four.
 */
function makeSession(index: number): Omit<PastSession, 'day'> {
  const kind = index % 3 === 1 ? 'CHARGE' : 'FUEL';
  const isCharging = kind === 'CHARGE';
  const quantity = round((isCharging ? 18.4 : 34.2) + (index % 15));
  // Uses the current constant, so a new `FUEL_PRICE` also changes what the invented sessions cost.
  const unitPrice = isCharging ? KWH_PRICE : FUEL_PRICE;
  return {
    kind,
    station: STATIONS.filter((station) => station.kind === kind)[index % 4]!,
    at: daysAgo(2 + index * 12),
    quantity,
    unitPrice,
    total: round(quantity * unitPrice),
    duration: isCharging ? writeDuration(4200 + index * 61) : null,
  };
}
