type ClearableStore = { setState: (fields: { _clearStorage: boolean }) => void };

const stores = new Set<ClearableStore>();
let isStopped = false;

/** A store of a screen that opens after the hard reset must not begin to write again. */
export const isStoringStopped = () => isStopped;

export const rememberPersistedStore = (store: ClearableStore) => void stores.add(store);

/** From now on no persisted store keeps anything, until the app starts anew. */
export function stopStoring(): void {
  isStopped = true;
  for (const store of stores) store.setState({ _clearStorage: true });
}
