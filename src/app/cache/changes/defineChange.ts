import type { QueryKey } from '@tanstack/react-query';
import type { QueryKeyFor } from '../queryKeys';
import type { ChangeDefinition, Lay, Layer, LayOptions } from './definition';
import { addKind } from './kinds';
import { makeChange } from './wiring';

export type MadeChange<Reply> = {
  /** Works while the change is held; tells whether it came in time. */
  undo(): boolean;
  /** Fails when the server refuses. Offline it waits; undone or replaced by a later change, it never ends. */
  answer: Promise<Reply | undefined>;
};

type MakeOptions = {
  /** In milliseconds: it shows at once and is sent later, unless it is undone until then. */
  holdFor?: number;
};

export type ChangeKind<Input, Reply> = {
  (input: Input, options?: MakeOptions): MadeChange<Reply>;
  /** Says how a query's answer looks with the change in it. The key counts for all keys that begin with it. */
  showIn<Data extends object>(
    queryKey: QueryKeyFor<Data> | ((input: Input) => QueryKeyFor<Data>),
    lay: Lay<Data, Input, Reply>,
    options?: LayOptions<Data, Input>,
  ): ChangeKind<Input, Reply>;
};

/**
 * A kind of change that shows before the server knows, and is kept until it has answered. What comes back is the
 * function that makes one.
 */
export function defineChange<Input, Reply = unknown>(
  definition: ChangeDefinition<Input, Reply>,
): ChangeKind<Input, Reply> {
  const { layers } = addKind(definition as ChangeDefinition<never, unknown>);
  const make = (input: Input, { holdFor }: MakeOptions = {}) =>
    makeChange(definition.name, input, holdFor) as MadeChange<Reply>;
  const kind: ChangeKind<Input, Reply> = Object.assign(make, {
    showIn<Data extends object>(
      queryKey: QueryKeyFor<Data> | ((input: Input) => QueryKeyFor<Data>),
      lay: Lay<Data, Input, Reply>,
      options?: LayOptions<Data, Input>,
    ) {
      const findKey = typeof queryKey === 'function' ? queryKey : (): QueryKey => queryKey;
      layers.push({ findKey, lay, ...options } as Layer);
      return kind;
    },
  });
  return kind;
}
