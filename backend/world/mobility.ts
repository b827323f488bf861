import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { list } from '../database.ts';
import { costOf } from './chargingSites.ts';
import { hasHistory } from './customers.ts';
import { FUEL_PRICE, plugsOf, pumpsOf, STATIONS, type Station } from './energy.ts';
import { localDay } from './localTime.ts';
import { round } from './products.ts';
import { saved } from './saved.ts';

/** A fuelling or charging session; its state follows from the time that has passed. */
export type Session = {
  id: string;
  kind: Station['kind'];
  stationId: number;
  /** Pump or plug. */
  outlet: string;
  startedAt: string;
  stoppedAt: string | null;
  deviceId: string;
  isCancelled?: true;
  /** How often the plug didn't want to stop. */
  refusedStops?: number;
};

type Mobility = {
  isActive: boolean;
  isFuelActive: boolean;
  promoCode: string | null;
  pendingPromoCode: { code: string; date: string } | null;
  sessions: Session[];
  nonce: string | null;
};

const KIND = 'mobility';

/** What a customer has of fuelling and charging: functions, discount codes and sessions. */
export const mobility = saved<Mobility>(KIND, (sub) => ({
  isActive: hasHistory(sub),
  isFuelActive: hasHistory(sub),
  promoCode: hasHistory(sub) ? 'FAMILIE' : null,
  pendingPromoCode: null,
  sessions: [],
  nonce: null,
}));

export const findStation = (kind: Station['kind'], id: number) =>
  STATIONS.find((station) => station.kind === kind && station.id === id);

/** The pump or the plug of a session. */
function findOutlet({ kind, stationId, outlet }: Pick<Session, 'kind' | 'stationId' | 'outlet'>) {
  const station = findStation(kind, stationId);
  const outlets: { id: string; fault?: string; isTaken?: true }[] =
    station?.kind === 'FUEL' ? pumpsOf(station) : station ? plugsOf(station) : [];
  return outlets.find(({ id }) => id === outlet);
}

/** Seconds after the start at which the customer begins, and at which the tank is full. */
const BEGINS = 6;
const TANK_FULL = 36;
const LITRES_PER_SECOND = 1.4;

/** In kilowatt-hours; and the power of a plug that doesn't tell its own. */
const BATTERY = 60;
const USUAL_KILOWATT = 11;

const plugOf = ({ stationId, outlet }: Session) => {
  const station = findStation('CHARGE', stationId);
  return station?.kind === 'CHARGE' ? plugsOf(station).find(({ id }) => id === outlet) : undefined;
};

const secondsUntilFull = (session: Session) =>
  session.kind === 'FUEL' ? TANK_FULL : BEGINS + (BATTERY / powerOf(session)) * 3600;

const powerOf = (session: Session) => plugOf(session)?.power ?? USUAL_KILOWATT;

/** A tank and a battery fill up by themselves; charging can be stopped earlier. */
export function progress(session: Session) {
  const { startedAt, stoppedAt, isCancelled } = session;
  const start = Date.parse(startedAt);
  const passed = ((stoppedAt ? Date.parse(stoppedAt) : now().getTime()) - start) / 1000;
  const full = secondsUntilFull(session);
  const seconds = Math.min(passed, full);
  const hasBegun = passed >= BEGINS;
  const isFaulty = findOutlet(session)?.fault === 'cancels';
  const status =
    isCancelled || (isFaulty && hasBegun) || (stoppedAt && !hasBegun)
      ? 'Canceled'
      : stoppedAt || passed >= full
        ? 'Completed'
        : hasBegun
          ? 'InProgress'
          : 'ReadyToStart';
  return {
    status,
    ...measure(session, seconds),
    endedAt: new Date(start + seconds * 1000),
  } as const;
}

/** What has flown so far, and what that costs. */
function measure(session: Session, seconds: number) {
  const used = Math.max(0, seconds - BEGINS);
  if (session.kind === 'FUEL') {
    const quantity = round(used * LITRES_PER_SECOND);
    return { quantity, unitPrice: FUEL_PRICE, cost: round(quantity * FUEL_PRICE) };
  }
  const hours = used / 3600;
  const quantity = round(hours * powerOf(session));
  const tariff = plugOf(session)?.tariff;
  return {
    quantity,
    unitPrice: tariff?.energy[0]?.amount ?? 0,
    cost: tariff ? costOf(tariff, quantity, hours) : 0,
  };
}

export const isOpen = (session: Session) =>
  ['ReadyToStart', 'InProgress'].includes(progress(session).status);

/** The phone that uses it may go on seeing it free: it may have to repeat its start. */
export const isFree = (
  outlet: { id: string; isTaken?: true; fault?: string },
  deviceId: string | null,
) =>
  !outlet.isTaken &&
  outlet.fault !== 'taken' &&
  !list<Mobility>(KIND).some(({ record }) =>
    record.sessions.some(
      (session) => session.outlet === outlet.id && session.deviceId !== deviceId && isOpen(session),
    ),
  );

type Start = Pick<Session, 'kind' | 'stationId' | 'outlet' | 'deviceId'>;

/**
 * One session of a kind for each customer. Who begins again at the same pump or plug, since the answer was lost, gets the
 * session that runs there. Another one takes the place of a session that nobody has used yet, else it is refused.
 */
export function startSession(
  sub: string,
  start: Start,
): Session | 'unknown' | 'in-use' | 'jammed' | 'other-session' {
  return mobility.change(sub, ({ sessions }) => {
    const running = sessions.filter((session) => session.kind === start.kind && isOpen(session));
    const same = running.find(
      ({ outlet, deviceId }) => outlet === start.outlet && deviceId === start.deviceId,
    );
    if (same) return same;

    const outlet = findOutlet(start);
    if (!outlet) return 'unknown';
    if (!isFree(outlet, start.deviceId)) return 'in-use';
    if (outlet.fault === 'jams') return 'jammed';
    const isUsed = (session: Session) =>
      session.deviceId !== start.deviceId || progress(session).status === 'InProgress';
    if (running.some(isUsed)) return 'other-session';

    for (const untouched of running) untouched.isCancelled = true;
    const startedAt = now().toISOString();
    const session: Session = { ...start, id: randomUUID(), startedAt, stoppedAt: null };
    sessions.push(session);
    return session;
  });
}

const STUBBORN_STOPS = 2;

/** Gives whether it has stopped; nothing when there is no such session. */
export const stopSession = (sub: string, sessionId: string): boolean | undefined =>
  mobility.change(sub, ({ sessions }) => {
    const session = sessions.find(({ id }) => id === sessionId);
    if (!session) return undefined;
    if (!isOpen(session)) return true;
    const { refusedStops = 0 } = session;
    if (findOutlet(session)?.fault === 'clings' && refusedStops < STUBBORN_STOPS) {
      session.refusedStops = refusedStops + 1;
      return false;
    }
    session.stoppedAt = now().toISOString();
    return true;
  });

const CODES = ['FAMILIE', 'PETRAVA', 'YELTO'];

/** False when there is no such discount code. */
export function requestDiscount(sub: string, typed: string): boolean {
  const code = typed.trim().toUpperCase();
  if (!CODES.includes(code)) return false;
  mobility.change(sub, (record) => {
    record.pendingPromoCode = { code, date: localDay() };
  });
  return true;
}
