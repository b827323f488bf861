/**
 * A query's result with its data under a name of its own as well. A query draws its reader again for those members
 * only that were read, so nothing is read here; a copy of the result would follow all of them.
 */
export function nameData<
  Result extends { data: unknown },
  Name extends string,
  Fallback = undefined,
>(result: Result, name: Name, fallback?: Fallback) {
  const named = {} as Result & Record<Name, NonNullable<Result['data']> | Fallback>;
  const show = (key: string, get: () => unknown) =>
    Object.defineProperty(named, key, { get, enumerable: true });
  for (const member of Object.keys(result)) show(member, () => result[member as keyof Result]);
  show(name, () => result.data ?? fallback);
  return named;
}
