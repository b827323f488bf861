import type { Drawings } from './drawing';

/** The browser fetches them as a file of their own, after the start. */
export const laterDrawings: Drawings | undefined = undefined;

export const loadLaterDrawings = () =>
  import('./drawings/later.json').then((file) => file.default as Drawings);
