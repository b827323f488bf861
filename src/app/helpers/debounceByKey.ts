import { debounce, type Debounced } from './debounce';

/**
 * `debounce` with a wait of its own for each key: of two products that are changed quickly, both arrive. The first
 * value is the key.
 */
export function debounceByKey<Key, Values extends unknown[]>(
  run: (key: Key, ...values: Values) => void,
  wait: number,
  options?: { maxWait?: number },
) {
  const waits = new Map<Key, Debounced<[Key, ...Values]>>();
  const end = (key: Key, how: 'flush' | 'cancel') => {
    waits.get(key)?.[how]();
    waits.delete(key);
  };
  const call = (key: Key, ...values: Values) => {
    const own =
      waits.get(key) ??
      debounce<[Key, ...Values]>(
        (...all) => {
          waits.delete(key);
          run(...all);
        },
        wait,
        options,
      );
    waits.set(key, own);
    own(key, ...values);
  };
  return Object.assign(call, {
    /** Runs the key's waiting call now, or all of them; does nothing when none waits. */
    flush: (...keys: Key[]) =>
      (keys.length > 0 ? keys : [...waits.keys()]).forEach((key) => end(key, 'flush')),
    cancel: (...keys: Key[]) =>
      (keys.length > 0 ? keys : [...waits.keys()]).forEach((key) => end(key, 'cancel')),
  });
}
