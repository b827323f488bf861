import type { IncomingHttpHeaders } from 'node:http';

export type JournalEntry = {
  at: string;
  operation: string;
  variables: Record<string, unknown>;
  headers: IncomingHttpHeaders;
  status: number;
  milliseconds: number;
};

const LENGTH = 300;
let entries: JournalEntry[] = [];

/** The last requests, newest first, for tests and for developers who wonder what the app has sent. */
export const journal = () => entries;

/** Tokens are told apart by their end, which is of no use to anybody else. */
const SECRETS = ['authorization', 'x-d-token', 'cookie'];

const hideSecrets = (headers: IncomingHttpHeaders): IncomingHttpHeaders =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) =>
      SECRETS.includes(name) && typeof value === 'string' && value.length > 24
        ? [name, `${value.startsWith('Bearer ') ? 'Bearer ' : ''}…${value.slice(-12)}`]
        : [name, value],
    ),
  );

export function keep(entry: JournalEntry) {
  entries = [{ ...entry, headers: hideSecrets(entry.headers) }, ...entries].slice(0, LENGTH);
}

export function emptyJournal() {
  entries = [];
}
