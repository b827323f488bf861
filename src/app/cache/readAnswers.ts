import { hashKey, onlineManager, type QueryKey } from '@tanstack/react-query';
import { createContext, use } from 'react';
import { forgetCopy } from './cacheCopy';
import { UNSAFE_QUERY_CLIENT_REF as client } from './queryClient';

/** What breaks a reader is among the last answers that were read before. */
const LAST = 30;

/** Which answers a part of the app has read lately. */
export class ReadAnswers {
  private readonly hashes = new Set<string>();

  add(hash: string): void {
    this.hashes.delete(hash);
    this.hashes.add(hash);
    if (this.hashes.size > LAST) this.hashes.delete(this.hashes.values().next().value!);
  }

  /** One of them can't be drawn: the server is asked for them anew. Tells whether it can be. */
  throwAway(): boolean {
    const { hashes } = this;
    const readable = { predicate: ({ queryHash }: { queryHash: string }) => hashes.has(queryHash) };
    const isKnown = client
      .getQueryCache()
      .findAll(readable)
      .some(({ state }) => state.data !== undefined);
    if (!isKnown || !onlineManager.isOnline()) return false;
    void client.resetQueries(readable);
    // A restart would bring them back, and so would the provider of the cache, where it is drawn anew.
    forgetCopy();
    return true;
  }
}

export const ReadAnswersContext = createContext<ReadAnswers | null>(null);

/** Before an answer is read. Gives its address in the cache. */
export function useNoteRead(queryKey: QueryKey): string {
  const hash = hashKey(queryKey);
  use(ReadAnswersContext)?.add(hash);
  return hash;
}
