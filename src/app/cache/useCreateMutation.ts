import {
  useMutation,
  type UseMutationOptions,
  type UseMutationResult,
} from '@tanstack/react-query';
import { isNotNullish } from '../helpers/values';
import { type GetHeaders, type MutationDocument, useCommand } from './useRequest';

export type CreateMutationOptions<Data, Variables, Argument, Context> = Omit<
  UseMutationOptions<Data, Error, Argument, Context>,
  'mutationFn'
> & {
  document: MutationDocument<Data, Variables>;
  getHeaders?: GetHeaders;
  /** When the mutation is called with something else than the operation's variables. */
  getVariables?: (argument: NonNullable<Argument>) => Variables;
};

/** A command with the state of its call. Its failures reach only the callbacks given here. */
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
  const request = useCommand(document, getHeaders);
  return useMutation({
    mutationFn: (argument: Argument) => {
      const isTranslated = getVariables && isNotNullish(argument);
      return request((isTranslated ? getVariables(argument) : argument) as object | undefined);
    },
    ...options,
  });
}
