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

export function keep(entry: JournalEntry) {
  entries = [entry, ...entries].slice(0, LENGTH);
}

export function emptyJournal() {
  entries = [];
}
