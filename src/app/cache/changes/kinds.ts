import type { ChangeDefinition, Kind } from './definition';

const kinds = new Map<string, Kind>();

/** A definition that is loaded again replaces the former one. */
export function addKind(definition: ChangeDefinition<never, unknown>): Kind {
  const kind: Kind = { definition, layers: [] };
  kinds.set(definition.name, kind);
  return kind;
}

export const findDefinition = (name: string) => kinds.get(name)?.definition;
export const findLayers = (name: string) => kinds.get(name)?.layers ?? [];

let fetchAll: () => Promise<unknown> = async () => undefined;
let fetching: Promise<boolean> | undefined;

/** The start of the app knows all features that define changes, but doesn't load them yet. */
export function provideChangeKinds(fetch: () => Promise<unknown>): void {
  fetchAll = fetch;
}

/** For changes of an earlier run or of another tab. Tells whether it worked; a later call tries again. */
export function fetchKinds(): Promise<boolean> {
  fetching ??= fetchAll().then(
    () => true,
    () => {
      fetching = undefined;
      return false;
    },
  );
  return fetching;
}
