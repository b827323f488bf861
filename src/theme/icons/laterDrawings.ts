import drawings from './drawings/later.json';
import type { Drawings } from './drawing';

/** Phones have all drawings in the app's bundle: nothing to wait for. */
export const laterDrawings: Drawings | undefined = drawings as Drawings;

export const loadLaterDrawings = (): Promise<Drawings> => Promise.resolve(drawings as Drawings);
