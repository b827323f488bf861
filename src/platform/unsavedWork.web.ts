/** The browser asks whoever closes the page or loads it again, in its own words. Returns how to stop. */
export function guardUnsavedWork(): () => void {
  const guard = new AbortController();
  const { signal } = guard;
  addEventListener('beforeunload', (event) => event.preventDefault(), { signal });
  return () => guard.abort();
}
