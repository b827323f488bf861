export type Debounced<Values extends unknown[]> = ((...values: Values) => void) & {
  cancel: () => void;
  /** Runs the waiting call now; does nothing when none waits. */
  flush: () => void;
};

/**
 * Runs once the calls have paused for `wait` milliseconds, with the values of the last one; with
 * `maxWait` never later than that after the first call.
 */
export function debounce<Values extends unknown[]>(
  run: (...values: Values) => void,
  wait: number,
  { maxWait }: { maxWait?: number } = {},
): Debounced<Values> {
  let last: Values | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;
  let limit: ReturnType<typeof setTimeout> | undefined;

  const cancel = () => {
    clearTimeout(pause);
    clearTimeout(limit);
    pause = limit = last = undefined;
  };
  const flush = () => {
    const values = last;
    cancel();
    if (values) run(...values);
  };
  const call = (...values: Values) => {
    last = values;
    clearTimeout(pause);
    pause = setTimeout(flush, wait);
    if (maxWait !== undefined) limit ??= setTimeout(flush, maxWait);
  };
  return Object.assign(call, { cancel, flush });
}
