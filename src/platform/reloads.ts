/** Phones load an app once, and begin it anew. */
export const getKept = (_name: string): unknown => undefined;
export const keepForReload = (_name: string, _read: () => unknown) => () => undefined;
