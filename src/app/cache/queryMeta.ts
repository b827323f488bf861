import type { APIError } from './APIError';

/** Facts about a query that the cache itself looks at. */
export type QueryMeta = {
  /** Without it a failure is neither shown nor reported. */
  error?: APIError;
  /** The answer is never written to the device. */
  isSecret?: boolean;
  /** Long and of no use tomorrow: it stays in memory, so that the copy on the device is quickly written. */
  isPassing?: boolean;
  /** For how long the device keeps the answer while nobody opens the app, in place of a day. */
  keepFor?: number;
};

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: QueryMeta;
  }
}
