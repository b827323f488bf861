import { read, write } from '../database.ts';

/**
 * One sign-in, with the number of its only valid refresh token. What isn't recorded counts as running, so
 * that customers stay signed in when the back end goes back to its seeds.
 */
type Session = { refreshNumber: number; isEnded: boolean };

const KIND = 'session';

export const isSessionEnded = (id: string): boolean => read<Session>(KIND, id)?.isEnded ?? false;

export function endSession(id: string): void {
  write<Session>(KIND, id, { refreshNumber: -1, isEnded: true });
}

export function beginSession(id: string): void {
  write<Session>(KIND, id, { refreshNumber: 0, isEnded: false });
}

/**
 * Uses up a refresh token and gives the number of its successor. One that comes a second time was copied
 * somewhere, so the whole sign-in ends: null.
 */
export function rotateSession(id: string, refreshNumber: number): number | null {
  const session = read<Session>(KIND, id);
  if (session?.isEnded) return null;
  if (session && session.refreshNumber !== refreshNumber) {
    endSession(id);
    return null;
  }
  write<Session>(KIND, id, { refreshNumber: refreshNumber + 1, isEnded: false });
  return refreshNumber + 1;
}
