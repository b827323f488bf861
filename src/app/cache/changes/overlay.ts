import {
  type InfiniteData,
  notifyManager,
  partialMatchKey,
  type Query,
  type QueryClient,
  type QueryKey,
} from '@tanstack/react-query';
import { Tracing } from '@/identity/tracing/tracing';
import { type Change, madeAt } from './change';
import type { Layer } from './definition';
import type { News } from './changeLog';

/** What the server has said, with the accepted changes up to this one in it. Nothing: it was never asked. */
type Answer = {
  data: unknown;
  upTo: number;
  /** What was accepted earlier is in it, also when another tab tells us of it only now. */
  askedAt?: number;
};

type Options = {
  client: QueryClient;
  findLayers(kind: string): readonly Layer[];
  /** What waits now, in order. */
  getWaiting(): readonly Change[];
};

/**
 * Keeps in every query: the last answer of the server with every change laid over it that this answer doesn't contain
 * yet. Nobody else has to write into the cache, and so there is nothing to take back but the change itself.
 */
export function createOverlay({ client, findLayers, getWaiting }: Options) {
  const cache = client.getQueryCache();
  let accepted: Change[] = [];
  /** The answer behind what is shown. */
  const answers = new WeakMap<object, Answer>();
  /** What a request began with: the next page comes together with the earlier ones as they were shown. */
  const begun = new WeakMap<Query, { shown: unknown; answer: Answer }>();
  const running = new Set<{ upTo: number }>();
  /** The last request of each query; earlier ones were given up. */
  const latest = new WeakMap<Query, { upTo: number; answer?: Answer }>();
  const toAsk = new Map<string, readonly unknown[]>();
  let isWriting = false;

  const answerBehind = (shown: unknown): Answer =>
    (isObject(shown) && answers.get(shown)) || { data: shown, upTo: 0 };

  function lay(data: unknown, changes: readonly Change[], { queryKey }: Query): unknown {
    let result = data;
    for (const { kind, input, outcome } of changes) {
      for (const layer of findLayers(kind)) {
        try {
          if (!partialMatchKey(queryKey, layer.findKey(input))) continue;
          const base = result ?? layer.startWith?.(input);
          if (base === undefined) continue;
          const reply = outcome?.verdict === 'accepted' ? outcome.reply : undefined;
          result = layer.lay(base, input, { queryKey, isAccepted: Boolean(outcome), reply });
        } catch (error) {
          // One mistaken change must not keep the app from starting.
          void Tracing.traceException(error, { change: kind });
        }
      }
    }
    return result;
  }

  function layAll(query: Query, { data, upTo, askedAt = 0 }: Answer) {
    const since = accepted.slice(upTo).filter((change) => acceptedAt(change) >= askedAt);
    const answer = { data: lay(data, since, query), upTo: accepted.length, askedAt };
    return { shown: lay(answer.data, getWaiting(), query), answer };
  }

  function show(query: Query, given = answerBehind(query.state.data)) {
    const { shown, answer } = layAll(query, given);
    if (isObject(shown)) answers.set(shown, answer);
    if (shown === query.state.data) return;
    isWriting = true;
    // `setQueryData` would make an old answer look new.
    if (shown === undefined) query.setState({ data: undefined, status: 'pending' });
    else if (query.state.data === undefined) query.setState({ data: shown, status: 'success' });
    else query.setState({ data: shown });
    isWriting = false;
  }

  /** Surrounds every request, so that no reader ever sees the bare answer. */
  async function ask(
    request: (context: never) => unknown,
    context: unknown,
    query: Query,
  ): Promise<unknown> {
    const asked: { upTo: number; answer?: Answer } = { upTo: accepted.length };
    const askedAt = Date.now();
    const before = begun.get(query);
    running.add(asked);
    latest.set(query, asked);
    try {
      const data = await request(context as never);
      const isNextPage = hasShownPages(data, before?.shown);
      const given = isNextPage
        ? { ...before!.answer, data: withAnsweredPages(data, before!) }
        : { data, upTo: asked.upTo, askedAt };
      const { shown, answer } = layAll(query, given);
      asked.answer = answer;
      return shown;
    } catch (error) {
      // The server can't know yet what was made on this device.
      const { shown, answer } = layAll(query, answerBehind(query.state.data));
      if (answer.data !== undefined || shown === undefined) throw error;
      asked.answer = answer;
      return shown;
    } finally {
      running.delete(asked);
    }
  }

  const options = client.getDefaultOptions();
  client.setDefaultOptions({
    ...options,
    // With a persister, requests would otherwise be tried offline too.
    queries: { networkMode: 'online', ...options.queries, persister: ask as never },
  });

  cache.subscribe((event) => {
    if (isWriting) return;
    if (event.type === 'added') show(event.query);
    if (event.type !== 'updated') return;
    const { query, action } = event;
    const { data } = query.state;
    if (action.type === 'fetch') begun.set(query, { shown: data, answer: answerBehind(data) });
    if (action.type === 'setState') show(query);
    if (action.type !== 'success') return;
    // Somebody wrote it by hand, from an answer of which nobody knows how old it is.
    if (action.manual) show(query, { data, upTo: findOldest() });
    // What is shown can be the very object that was shown before, but its answer is the new one.
    else if (isObject(data)) answers.set(data, latest.get(query)?.answer ?? { data, upTo: 0 });
  });

  const findOldest = () => Math.min(accepted.length, ...Array.from(running, ({ upTo }) => upTo));

  const keysOf = ({ kind, input }: Change) =>
    findLayers(kind).flatMap((layer) => {
      try {
        return [{ ...layer, queryKey: layer.findKey(input) }];
      } catch {
        // Stored by an app of another version: it shows nowhere.
        return [];
      }
    });

  const showAgain = (changes: readonly Change[]) =>
    notifyManager.batch(() => {
      const keys = changes.flatMap(keysOf);
      for (const query of cache.getAll())
        if (keys.some(({ queryKey }) => partialMatchKey(query.queryKey, queryKey))) show(query);
    });

  const askAgain = (keys: Iterable<readonly unknown[]>) => {
    for (const queryKey of keys) void client.invalidateQueries({ queryKey });
  };

  /** Or one that is on its way. */
  const hasAnswerSince = ({ id }: Change, queryKey: QueryKey) =>
    cache
      .findAll({ queryKey })
      .some(({ state }) => state.fetchStatus !== 'idle' || state.dataUpdatedAt >= madeAt(id));

  function noteAccepted(change: Change) {
    accepted.push(change);
    for (const { hasCounts, addsUp, startWith, queryKey } of keysOf(change)) {
      const isPartial = typeof hasCounts === 'function' ? hasCounts(change.input) : hasCounts;
      const isDoubtful = addsUp && hasAnswerSince(change, queryKey);
      if (isPartial || isDoubtful || startWith) toAsk.set(JSON.stringify(queryKey), queryKey);
    }
  }

  function handleNews(news: News) {
    const changes = news.type === 'refused' ? [news.change, ...news.dropped] : [news.change];
    if (news.type === 'accepted') noteAccepted(news.change);
    showAgain(changes);
    // The server's world isn't the one that the customer saw.
    if (news.type === 'refused') askAgain(changes.flatMap(keysOf).map(({ queryKey }) => queryKey));
    if (getWaiting().length > 0) return;
    askAgain(toAsk.values());
    toAsk.clear();
  }

  return {
    handleNews,
    /** Another customer comes: what was accepted for the one before is nothing to them. */
    forget() {
      accepted = [];
      toAsk.clear();
    },
    showAgain,
    /** The server's part of what is shown. */
    answerOf: (shown: unknown) => answerBehind(shown).data,
  };
}

const acceptedAt = ({ outcome }: Change) =>
  (outcome?.verdict === 'accepted' && outcome.at) || Infinity;

const isObject = (data: unknown): data is object => typeof data === 'object' && data !== null;

type Pages = InfiniteData<unknown>;

const hasShownPages = (data: unknown, shown: unknown): data is Pages => {
  const [first] = (shown as Pages | undefined)?.pages ?? [];
  return first !== undefined && (data as Pages).pages?.[0] === first;
};

function withAnsweredPages(data: Pages, before: { shown: unknown; answer: Answer }): Pages {
  const answered = before.answer.data as Pages;
  const { length } = (before.shown as Pages).pages;
  return {
    pages: [...answered.pages, ...data.pages.slice(length)],
    pageParams: [...answered.pageParams, ...data.pageParams.slice(length)],
  };
}
