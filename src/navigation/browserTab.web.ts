import type { InitialState, LinkingOptions } from '@react-navigation/native';

/** Gives each screen an entry in the browser's history, so that its back button works. The address stays as it is. */
export const browserHistory: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => location.pathname + location.search,
};

const KEY = 'screens-before-reload';

/** The screens that were open, when the customer has just reloaded the page. */
export function readScreensBeforeReload(): InitialState | undefined {
  const text = sessionStorage.getItem(KEY);
  if (!text) return undefined;
  sessionStorage.removeItem(KEY);
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.type === 'reload' ? JSON.parse(text) : undefined;
}

/** Kept for this browser tab alone, and only until it has loaded again. */
export function keepScreensForReload(getState: () => object | undefined): void {
  addEventListener('pagehide', () => {
    const text = toText(getState());
    if (text) sessionStorage.setItem(KEY, text);
  });
}

/** Nothing for a screen that was given a function: it couldn't do its work without. */
function toText(state: object | undefined): string | undefined {
  let isComplete = true;
  const text = JSON.stringify(state, (_, value: unknown) => {
    isComplete &&= typeof value !== 'function';
    return value;
  });
  return isComplete ? text : undefined;
}
