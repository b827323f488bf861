import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { hasHistory } from './customers.ts';
import { localDay } from './localTime.ts';
import { round } from './products.ts';
import { saved } from './saved.ts';

/** A fuelling or charging session; its state follows from the time that has passed. */
export type Session = {
  id: string;
  kind: 'FUEL' | 'CHARGE';
  stationId: number;
  /** Pump or plug. */
  outlet: string;
  startedAt: string;
  stoppedAt: string | null;
  deviceId: string;
};

type Mobility = {
  isActive: boolean;
  isFuelActive: boolean;
  promoCode: string | null;
  pendingPromoCode: { code: string; date: string } | null;
  sessions: Session[];
  nonce: string | null;
};

/** What a customer has of fuelling and charging: functions, discount codes and sessions. */
export const mobility = saved<Mobility>('mobility', (sub) => ({
  isActive: hasHistory(sub),
  isFuelActive: hasHistory(sub),
  promoCode: hasHistory(sub) ? 'FAMILIE' : null,
  pendingPromoCode: null,
  sessions: [],
  nonce: null,
}));

export function startSession(
  sub: string,
  session: Pick<Session, 'kind' | 'stationId' | 'outlet' | 'deviceId'>,
): Session {
  const started = { ...session, id: randomUUID(), startedAt: now().toISOString(), stoppedAt: null };
  mobility.change(sub, ({ sessions }) => sessions.push(started));
  return started;
}

/** Seconds after the start at which the customer begins, and at which the tank is full. */
const BEGINS = 6;
const TANK_FULL = 36;
const LITRES_PER_SECOND = 1.4;
const KILOWATT = 22;

/** A tank fills by itself; a car charges until it is told to stop. */
export function progress({ kind, startedAt, stoppedAt }: Session) {
  const end = stoppedAt ? Date.parse(stoppedAt) : now().getTime();
  const passed = (end - Date.parse(startedAt)) / 1000;
  const isOver = stoppedAt !== null || (kind === 'FUEL' && passed >= TANK_FULL);
  const status = isOver ? 'Completed' : passed < BEGINS ? 'ReadyToStart' : 'InProgress';
  return { status, seconds: kind === 'FUEL' ? Math.min(passed, TANK_FULL) : passed } as const;
}

export const litres = (seconds: number) => round(Math.max(0, seconds - BEGINS) * LITRES_PER_SECOND);
export const kilowattHours = (seconds: number) =>
  round((Math.max(0, seconds - BEGINS) * KILOWATT) / 3600);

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
