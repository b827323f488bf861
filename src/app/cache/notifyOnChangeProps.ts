import type { UseQueryResult } from '@tanstack/react-query';

type Field = keyof UseQueryResult;

/** Types a list of members of a query result. */
export const getSelectQueryFields = <const Fields extends readonly Field[]>(fields: Fields) =>
  fields;

/** A reader of a selection draws again when one of these changes. */
export const DEFAULT_NOTIFY_ON_CHANGE_PROPS = getSelectQueryFields([
  'isLoading',
  'isFetching',
  'isRefetching',
  'isSuccess',
]);
