import { defineChange } from './changes/defineChange';
import type { ChangeDefinition, Lay } from './changes/definition';
import type { QueryKeyFor } from './queryKeys';

type SaveDefinition<Input, Reply> = Pick<
  ChangeDefinition<Input, Reply>,
  'isPatient' | 'judge' | 'name' | 'onAccepted' | 'send'
> &
  // Whoever saves waits for the answer: it can't be left open what becomes of a lost one.
  Required<Pick<ChangeDefinition<Input, Reply>, 'find' | 'outdates'>> & {
    /** Saves of the same subject follow one another. Without it only those of the same name do. */
    about?: string;
  };

export type Save<Input, Reply> = {
  /** Ends with the server's reply as soon as it has accepted. Fails when it refuses, and at once without a connection. */
  (input: Input): Promise<Reply>;
  /** Says how a query's answer looks with it in. The key counts for all keys that begin with it. */
  showIn<Data extends object>(
    queryKey: QueryKeyFor<Data> | ((input: Input) => QueryKeyFor<Data>),
    lay: (data: Data, input: Input, reply: Reply | undefined) => Data,
  ): Save<Input, Reply>;
};

/**
 * What is saved from a form or a setting: now or not at all. It shows from the moment in which the server has accepted
 * it, and stays, whatever the next read comes to. Whoever saves tells of a failure.
 */
export function defineSave<Input, Reply>({
  about,
  ...definition
}: SaveDefinition<Input, Reply>): Save<Input, Reply> {
  const change = defineChange<Input, Reply>({
    ...definition,
    needsConnection: true,
    touches: () => [about ?? definition.name],
    explain: () => null,
  });
  const send = async (input: Input) => (await change(input).answer) as Reply;
  const save: Save<Input, Reply> = Object.assign(send, {
    showIn<Data extends object>(
      queryKey: QueryKeyFor<Data> | ((input: Input) => QueryKeyFor<Data>),
      lay: (data: Data, input: Input, reply: Reply | undefined) => Data,
    ) {
      const layAccepted: Lay<Data, Input, Reply> = (data, input, { isAccepted, reply }) =>
        isAccepted ? lay(data, input, reply) : data;
      change.showIn(queryKey, layAccepted);
      return save;
    },
  });
  return save;
}
