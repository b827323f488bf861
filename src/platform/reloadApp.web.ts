/** Starts the app's code anew. */
export const reloadApp = (): void => window.location.reload();
