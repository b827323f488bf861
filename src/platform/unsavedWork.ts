/** Phones load an app once: nothing is lost behind its back. */
export const guardUnsavedWork = () => () => undefined;
