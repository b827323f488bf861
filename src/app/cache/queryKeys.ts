import type { DataTag, dataTagSymbol, QueryKey } from '@tanstack/react-query';

/** Marks the keys of data that comes in the app's language. */
export const LANGUAGE_AWARE_QUERY_KEY = 'languageAwareQueryKey';

type Parts = { name: string; languageAware?: boolean; variables?: object };

type PlainKey = readonly [name: string, ...rest: unknown[]];

/** A key that knows what is kept under it: nothing else can be read from there or written to it. */
export type QueryKeyOf<Data = unknown> = unknown extends Data ? PlainKey : DataTag<PlainKey, Data>;

/** Takes keys of this data, and those that don't say. */
export type QueryKeyFor<Data> = QueryKey & { readonly [dataTagSymbol]?: Data };

/**
 * [name], then the language marker, then the variables; what doesn't apply is left out.
 *
 *     createQueryKey<GetStoresQuery>({ name: 'stores', variables })
 */
export const createQueryKey = <Data = unknown>({
  name,
  languageAware = false,
  variables,
}: Parts): QueryKeyOf<Data> =>
  [
    name,
    ...(languageAware ? [LANGUAGE_AWARE_QUERY_KEY] : []),
    ...(variables ? [variables] : []),
  ] as PlainKey as QueryKeyOf<Data>;
