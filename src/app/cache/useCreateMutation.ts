import {
  useMutation,
  type UseMutationOptions,
  type UseMutationResult,
} from '@tanstack/react-query';
import { isNotNullish } from '../helpers/values';
import { type GetHeaders, type OperationDocument, useRequest } from './useRequest';

export type CreateMutationOptions<Data, Variables, Argument, Context> = Omit<
  UseMutationOptions<Data, Error, Argument, Context>,
  'mutationFn'
> & {
  document: OperationDocument<Data, Variables>;
  getHeaders?: GetHeaders;
  /** When the mutation is called with something else than the operation's variables. */
  getVariables?: (argument: NonNullable<Argument>) => Variables;
};

/** Changes something at the server. Its failures reach only the callbacks given here. */
export function useCreateMutation<Data, Variables, Argument = Variables, Context = unknown>({
  document,
  getHeaders,
  getVariables,
  ...options
}: CreateMutationOptions<Data, Variables, Argument, Context>): UseMutationResult<
  Data,
  Error,
  Argument,
  Context
> {
  const request = useRequest(document, getHeaders);
  return useMutation({
    mutationFn: (argument: Argument) => {
      const isTranslated = getVariables && isNotNullish(argument);
      return request((isTranslated ? getVariables(argument) : argument) as object | undefined);
    },
    ...options,
  });
}
