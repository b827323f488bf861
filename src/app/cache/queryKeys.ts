/** Marks the keys of data that comes in the app's language. */
export const LANGUAGE_AWARE_QUERY_KEY = 'languageAwareQueryKey';

type Parts<Variables> = { name: string; languageAware?: boolean; variables?: Variables };

export type QueryKeyOf = readonly [name: string, ...rest: unknown[]];

/** [name], then the language marker, then the variables; what doesn't apply is left out. */
export const createQueryKey = <Variables extends object = object>({
  name,
  languageAware = false,
  variables,
}: Parts<Variables>): QueryKeyOf => [
  name,
  ...(languageAware ? [LANGUAGE_AWARE_QUERY_KEY] : []),
  ...(variables ? [variables] : []),
];
