/** A phone has the whole app with it. */
export const keepOfflineCopy = (): void => {};
