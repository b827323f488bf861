/** Long enough for a screen to slide in, short enough not to be felt as a pause. */
const LONGEST_WAIT = 350;

/**
 * Runs a task once the app has come to rest, so that it doesn't make a running animation stutter.
 * An animation that never ends can't hold it up: after a moment the task runs all the same.
 */
export function afterInteractions(task: () => void): { cancel: () => void } {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, 50);
    return { cancel: () => clearTimeout(timer) };
  }
  const request = requestIdleCallback(task, { timeout: LONGEST_WAIT });
  return { cancel: () => cancelIdleCallback(request) };
}
