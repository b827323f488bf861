import { read, write } from '../database.ts';

/** Reads one record of each kind: whoever gives or deletes all that is kept of a customer goes through them. */
export const readers = new Map<string, (id: string) => object>();

/**
 * One record per customer (or list, or order) that begins as a seed and is kept once it changes.
 * Seeds are made anew on every read until then, so that their dates stay fresh.
 */
export function saved<T extends object>(kind: string, seed: (id: string) => T) {
  const get = (id: string): T => read<T>(kind, id) ?? seed(id);
  readers.set(kind, get);
  return {
    get,
    set: (id: string, record: T) => write(kind, id, record),
    replace: (id: string, next: (record: T) => T) => write(kind, id, next(get(id))),
    /** Changes the record in place and keeps it. */
    change<Result>(id: string, edit: (record: T) => Result): Result {
      const record = get(id);
      const result = edit(record);
      write(kind, id, record);
      return result;
    },
  };
}
