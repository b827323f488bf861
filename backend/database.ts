import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync, type StatementSync } from 'node:sqlite';

/**
 * Everything the back end remembers: JSON records by kind and id in one file.
 * Seeds are code and are read from there until somebody changes them, so the file holds changes only
 * and starting afresh means emptying it.
 */
type Statements = Record<'read' | 'write' | 'remove' | 'list' | 'clear', StatementSync>;

let database: DatabaseSync | undefined;
let statements: Statements | undefined;

/** Opens the file in the folder, which is made when missing; without a folder the records live in memory. */
export function openDatabase(folder?: string): void {
  closeDatabase();
  if (folder) mkdirSync(folder, { recursive: true });
  database = new DatabaseSync(folder ? join(folder, 'world.sqlite') : ':memory:');
  database.exec(`
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = NORMAL;
    PRAGMA busy_timeout = 2000;
    CREATE TABLE IF NOT EXISTS record (
      kind TEXT NOT NULL, id TEXT NOT NULL, value TEXT NOT NULL, PRIMARY KEY (kind, id)
    ) WITHOUT ROWID;
  `);
  statements = {
    read: database.prepare('SELECT value FROM record WHERE kind = ? AND id = ?'),
    write: database.prepare('INSERT OR REPLACE INTO record (kind, id, value) VALUES (?, ?, ?)'),
    remove: database.prepare('DELETE FROM record WHERE kind = ? AND id = ?'),
    list: database.prepare('SELECT id, value FROM record WHERE kind = ? ORDER BY id'),
    clear: database.prepare('DELETE FROM record WHERE kind <> ?'),
  };
}

export function closeDatabase(): void {
  database?.close();
  database = undefined;
  statements = undefined;
}

export function read<T>(kind: string, id: string): T | undefined {
  const row = prepared().read.get(kind, id);
  return row && (JSON.parse(String(row.value)) as T);
}

export function write<T extends object>(kind: string, id: string, record: T): T {
  prepared().write.run(kind, id, JSON.stringify(record));
  return record;
}

export function remove(kind: string, id: string): boolean {
  return Number(prepared().remove.run(kind, id).changes) > 0;
}

export function list<T>(kind: string): { id: string; record: T }[] {
  return prepared()
    .list.all(kind)
    .map((row) => ({ id: String(row.id), record: JSON.parse(String(row.value)) as T }));
}

/** The signing key outlives a fresh start, so that customers who are signed in stay signed in. */
export const SIGNING_KEY_KIND = 'signing-key';

/** Back to the seeds. */
export function clearDatabase(): void {
  prepared().clear.run(SIGNING_KEY_KIND);
}

function prepared(): Statements {
  if (!statements) openDatabase();
  return statements!;
}
