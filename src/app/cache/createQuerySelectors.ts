import type { UseQueryResult } from '@tanstack/react-query';

type Selectors<Data, Options> = Record<string, (data: Data, options: Options) => unknown>;

type Config<Data, Options, Field extends string, All extends Selectors<Data, Options>> = {
  /** The hook of a query that several readers share. */
  useSelectHook: <Selected>(
    options: Options & { select: (data: Data) => Selected },
  ) => UseQueryResult<Selected>;
  selectors: All;
  field: Field & keyof All;
};

/**
 * A hook for one field of a shared query: the query's result, and the selected value under the field's name. A reader is
 * drawn again for what it reads of it only, so take the members that you need and don't spread it.
 */
export const createQuerySelectors =
  <Data, Options extends object, Field extends string, All extends Selectors<Data, Options>>({
    useSelectHook,
    selectors,
    field,
  }: Config<Data, Options, Field, All>) =>
  (options: Options = {} as Options) => {
    const result = useSelectHook({
      ...options,
      select: (data: Data) => selectors[field]!(data, options) as ReturnType<All[Field]>,
    });
    return Object.create(result, {
      [field]: { get: () => result.data, enumerable: true },
    }) as typeof result & Record<Field, ReturnType<All[Field]> | undefined>;
  };
