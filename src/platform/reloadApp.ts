import { reloadAppAsync } from 'expo';

/** Starts the app's code anew. */
export const reloadApp = (): void => void reloadAppAsync();

/** Phones have all files of the app, and get new ones from their store. */
export const takeNewRelease = async (_options?: { isAskedFor?: boolean }): Promise<boolean> =>
  false;
