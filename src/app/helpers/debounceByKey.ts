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

  const startWait = (key: Key) => {
    const end = (...values: [Key, ...Values]) => {
      waits.delete(key);
      run(...values);
    };
    const started = debounce(end, wait, options);
    waits.set(key, started);
    return started;
  };
  const call = (key: Key, ...values: Values) => (waits.get(key) ?? startWait(key))(key, ...values);

  const end = (how: 'flush' | 'cancel') => (key?: Key) => {
    for (const each of key === undefined ? [...waits.keys()] : [key]) {
      const ended = waits.get(each);
      waits.delete(each);
      ended?.[how]();
    }
  };
  return Object.assign(call, {
    /** Runs the key's waiting call now, or without a key all of them; does nothing when none waits. */
    flush: end('flush'),
    cancel: end('cancel'),
  });
}
