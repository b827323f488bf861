import { reloadAppAsync } from 'expo';

/** Starts the app's code anew. */
export const reloadApp = (): void => void reloadAppAsync();
