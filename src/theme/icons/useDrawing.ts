import { useSyncExternalStore } from 'react';
import type { Drawing, Drawings } from './drawing';
import startDrawings from './drawings/start.json';
import type { IconSource } from './iconSource';
import { laterDrawings, loadLaterDrawings } from './laterDrawings';

const RETRY_DELAY = 3000;

let drawings: Drawings = { ...(startDrawings as Drawings), ...laterDrawings };
let isComplete = laterDrawings !== undefined;
let isLoading = false;
const waiting = new Set<() => void>();

/** The drawing of an icon; none while its file is on the way or when there is no such icon. */
export const useDrawing = (source: IconSource): Drawing | undefined =>
  useSyncExternalStore(isComplete ? stayQuiet : waitForDrawings, () =>
    Object.hasOwn(drawings, source) ? drawings[source] : undefined,
  );

const stayQuiet = () => () => {};

function waitForDrawings(onArrival: () => void) {
  waiting.add(onArrival);
  void load();
  return () => void waiting.delete(onArrival);
}

/** The first icon on the screen starts this, so that the others are there when their screen opens. */
async function load() {
  if (isLoading || isComplete) return;
  isLoading = true;
  try {
    drawings = { ...drawings, ...(await loadLaterDrawings()) };
    isComplete = true;
    for (const onArrival of waiting) onArrival();
    waiting.clear();
  } catch {
    setTimeout(() => waiting.size > 0 && void load(), RETRY_DELAY);
  }
  isLoading = false;
}
