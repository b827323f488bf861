let isDropped = false;

/** The browser asks whoever closes the page or loads it again, in its own words. Returns how to stop. */
export function guardUnsavedWork(): () => void {
  const guard = new AbortController();
  const { signal } = guard;
  addEventListener('beforeunload', (event) => !isDropped && event.preventDefault(), { signal });
  return () => guard.abort();
}

/** The page goes without a question: whoever typed it is no longer there. */
export const dropUnsavedWork = () => void (isDropped = true);
