import { read, write } from '../database.ts';

/**
 * One sign-in, with the number of its only valid refresh token. What isn't recorded counts as running, so
 * that customers stay signed in when the back end goes back to its seeds.
 */
type Session = { refreshNumber: number; isEnded: boolean; rotatedAt?: number };

const KIND = 'session';

export const isSessionEnded = (id: string): boolean => read<Session>(KIND, id)?.isEnded ?? false;

export function endSession(id: string): void {
  write<Session>(KIND, id, { refreshNumber: -1, isEnded: true });
}

export function beginSession(id: string): void {
  write<Session>(KIND, id, { refreshNumber: 0, isEnded: false });
}

/** An app that is closed or loses its connection during a refresh never sees the new token, and asks again. */
const SECOND_TRY_WITHIN = 30_000;

/**
 * Uses up a refresh token and gives the number of its successor. One that comes again later was copied somewhere, so
 * the whole sign-in ends: null.
 */
export function rotateSession(id: string, refreshNumber: number): number | null {
  const session = read<Session>(KIND, id);
  if (session?.isEnded) return null;
  const isSecondTry =
    session?.refreshNumber === refreshNumber + 1 &&
    Date.now() - (session.rotatedAt ?? 0) < SECOND_TRY_WITHIN;
  if (isSecondTry) return session.refreshNumber;
  if (session && session.refreshNumber !== refreshNumber) {
    endSession(id);
    return null;
  }
  const next = refreshNumber + 1;
  write<Session>(KIND, id, { refreshNumber: next, isEnded: false, rotatedAt: Date.now() });
  return next;
}
