import { now } from '../control/state.ts';
import { list, read, write } from '../database.ts';
import { DAY } from './localTime.ts';

const KIND = 'deletion';
const DAYS_TO_THINK = 3;

type Deletion = { dueAt: string };

/** An account doesn't go at once. Asking again doesn't put it off. */
export const scheduleDeletion = (sub: string) =>
  read<Deletion>(KIND, sub) ??
  write<Deletion>(KIND, sub, {
    dueAt: new Date(now().getTime() + DAYS_TO_THINK * DAY).toISOString(),
  });

const isDue = ({ dueAt }: Deletion) => dueAt <= now().toISOString();

/** The mark stays: a seeded customer would otherwise come back. */
export function isDeleted(sub: string): boolean {
  const deletion = read<Deletion>(KIND, sub);
  return deletion !== undefined && isDue(deletion);
}

export const listDeleted = () =>
  list<Deletion>(KIND).flatMap(({ id, record }) => (isDue(record) ? [id] : []));
